// Made-up but realistic answers. Every call returns freshly parsed JSON, as the network would.
const WORDS =
  'light glass linen stone wall chair summer print blue paper shadow garden table poster type grain coast film wood clay'.split(
    ' ',
  )
const pick = (i, n = 1) =>
  Array.from({length: n}, (_, k) => WORDS[(i * 7 + k * 3) % WORDS.length]).join(' ')
const hash = i => 'LKO2?U%2Tw=w]~RBVZRi};' + ((i * 2654435761) % 2 ** 32).toString(36)
const url = (kind, i) =>
  `https://media.example.net/${kind}/${((i * 2654435761) % 2 ** 32).toString(16).padStart(8, '0')}/${i}.jpg`

const verified = i =>
  i % 5
    ? null
    : {
        __typename: 'VerifiedProfile',
        id: `vp${i}`,
        slug: `studio-${i}`,
        name: `Studio ${pick(i)}`,
        avatarUrl: url('brand', i),
        brand: {__typename: 'Brand', id: `b${i}`},
      }
/** The person that the follow mutation touches; owns one tile of every second feed page. */
export const PERSON = 'u-followed',
  ME = 'u-me'
const owner = id => {
  const i = id === PERSON ? 1 : +id.slice(1)
  return {
    __typename: 'UserPublicProfile',
    id,
    avatarUrl: url('avatar', i),
    verifiedProfile: verified(i),
  }
}

const still = i => ({
  __typename: 'StaticImage',
  aiGenerated: false,
  notSafeForWorkStatus: 'SAFE',
  url: url('still', i),
  width: 1080,
  height: 900 + ((i * 37) % 900),
  blurHash: hash(i),
})
const media = i =>
  i % 8 === 3
    ? {
        ...still(i),
        __typename: 'AnimatedImage',
        video: {__typename: 'AnimatedVideo', url: url('anim', i), thumbnailUrl: url('thumb', i)},
      }
    : i % 8 === 6
      ? {
          __typename: 'Video',
          aiGenerated: false,
          notSafeForWorkStatus: 'SAFE',
          url: url('video', i),
          isStored: true,
          width: 720,
          height: 1280,
          duration: 5 + (i % 50),
          thumbnail: {__typename: 'VideoThumbnail', url: url('poster', i), hash: hash(i)},
          mux: {__typename: 'MuxVideo', playbackUrl: url('mux', i), mp4Url: url('mp4', i)},
        }
      : still(i)
const caption = i => ({
  __typename: 'GeneratedCaption',
  text: `A ${pick(i, 9)} with ${pick(i + 5, 4)}`,
})
function tile(i, ownerId) {
  const base = {
    __typename: 'MediaElementTile',
    id: `e${i}`,
    slateId: `slate-${i >> 3}`,
    shareUrl: `https://example.net/e/${i}`,
    contentType: 'IMAGE',
    isReadyToShow: true,
    contentAccessibility: 'PUBLIC',
    owner: owner(ownerId),
    source: {__typename: 'ElementSource', sourceUrl: `https://site${i % 90}.example.org/p/${i}`},
    product: null,
  }
  const k = i % 24
  if (k === 23)
    return {
      ...base,
      __typename: 'TextElementTile',
      contentType: 'TEXT',
      text: pick(i, 20),
      generatedCaption: null,
    }
  if (k >= 20)
    return {
      ...base,
      __typename: 'WebsiteElementTile',
      contentType: 'URL',
      articleTitle: pick(i, 6),
      articleDescription: pick(i, 18),
      generatedCaption: caption(i),
      media: still(i),
    }
  if (k >= 17)
    return {
      ...base,
      __typename: 'ProductElementTile',
      contentType: 'PRODUCT',
      name: pick(i, 3),
      brand: pick(i),
      description: pick(i, 15),
      price: {__typename: 'Price', value: 19 + (i % 300), currency: 'EUR'},
      generatedCaption: caption(i),
      media: still(i),
      product: {
        __typename: 'Product',
        id: `p${i}`,
        name: pick(i, 3),
        description: pick(i, 15),
        availability: 'IN_STOCK',
        listPrice: {__typename: 'Price', value: 19 + (i % 300), currency: 'EUR'},
        salePrice: null,
        brand: {
          __typename: 'Brand',
          id: `pb${i % 40}`,
          name: pick(i % 40),
          slug: `brand-${i % 40}`,
        },
        offers: [
          {__typename: 'Offer', url: `https://shop.example.org/${i}`, domain: 'shop.example.org'},
        ],
        categories: [{__typename: 'ProductCategory', id: `c${i % 9}`, slug: pick(i % 9)}],
      },
    }
  const first = media(i),
    all = Array.from({length: i % 5 ? 1 : 3}, (_, m) => (m ? still(i * 10 + m) : first))
  return {
    ...base,
    hasMoreMedia: all.length > 1,
    generatedCaption: caption(i),
    media: first,
    multipleMedia: all,
  }
}
const meta = (n, cursor) => ({
  __typename: 'ListMetadata',
  count: 20000,
  nextPageCursor: `c${n + 1}`,
  pageCursor: cursor,
  pageSize: 24,
})
const fresh = x => JSON.parse(JSON.stringify(x))

/** Page n of the For You feed: 24 elements that no other page holds. */
export const feedPage = n => ({
  variables: {userId: ME, meta: {pageSize: 24, pageCursor: `c${n}`}},
  data: fresh({
    __typename: 'Query',
    forYou: {
      __typename: 'ForYouElements',
      meta: meta(n, `c${n}`),
      items: Array.from({length: 24}, (_, k) => ({
        __typename: 'ForYouElement',
        recommendationContext: {__typename: 'RecommendationContext', slateId: `slate-${n}`},
        element: tile(
          n * 24 + k,
          n % 2 === 0 && k === 4 ? PERSON : `u${((n * 24 + k) * 13) % 4000}`,
        ),
      })),
    },
  }),
})
const profile = (id, followed) => ({
  ...owner(id),
  fullName: `Name ${id}`,
  username: `user_${id}`,
  isFollowed: followed,
})
/** List n of followers: 24 profiles; with `person` the followed one stands at place 7. */
export const followers = (n, person) => ({
  variables: {followeeId: `f${n}`, userId: ME, meta: {pageSize: 24}},
  data: fresh({
    __typename: 'Query',
    userFollows: {
      __typename: 'UserFollows',
      meta: meta(n, null),
      items: Array.from({length: 24}, (_, k) => {
        const id = person && k === 7 ? PERSON : `u${5000 + n * 24 + k}`
        return {
          __typename: 'UserFollow',
          followerId: id,
          followeeId: `f${n}`,
          followee: profile(`f${n}`, true),
          follower: profile(id, false),
        }
      }),
    },
  }),
})
export const personFollowed = data => data.userFollows.items[7].follower.isFollowed
export const followAnswer = field =>
  fresh({
    __typename: 'Mutation',
    userFollow: {
      __typename: 'UserFollowMutation',
      [field]: {__typename: 'MutationResponse', success: true},
    },
  })
export const possibleTypes = {
  ElementTile: [
    'BaseElementTile',
    'MediaElementTile',
    'ProductElementTile',
    'TextElementTile',
    'WebsiteElementTile',
  ],
  Media: ['AnimatedImage', 'StaticImage', 'Video'],
}
