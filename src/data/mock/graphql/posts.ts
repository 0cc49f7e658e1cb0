import {listJoinedCommunities, getMockCommunity} from '../communities/mockCommunities'
import {allPosts, postOfElement, seedOfPosted, type MockPost} from '../communities/posts'
import {topicsIn} from '../communities/topics'
import {recall} from '../elements'
import {listMetadataShape, pageFromVariables, pageOf, textOf, type Variables} from '../paging'
import {USERS} from '../people'
import {elementTileShape, feedElementTileShape} from './elementShapes'
import {elementList} from './explore'
import {personShape} from './peopleShapes'
import {answeredAfter} from './resolvers'

const PAGE_SIZE = 20
const COMMUNITY = 'community:'

export const postResolvers = answeredAfter(450, {
  ChannelElements: variables => ({channelElements: channelElements(variables)}),
  ChannelPosts: variables => ({
    channelElements: postList(
      sorted(postsIn(textOf(variables.channel)), variables.sort),
      variables,
    ),
  }),
  SpotlightPosts: variables => ({spotlightElements: postList(spotlightPosts(), variables)}),
  ElementPost: ({id}) => {
    const elementId = textOf(id)
    const post = postOfElement(elementId)
    const element = {...tileShape(elementId), post: post ? elementPostShape(post) : null}
    return {elementView: {__typename: 'MultiMediaElementView', element}}
  },
  ElementGroupMembers: ({id}) => {
    const elementId = textOf(id)
    const element = {...tileShape(elementId), group: groupShape(postOfElement(elementId))}
    return {elementView: {__typename: 'MultiMediaElementView', element}}
  },
})

/** A home channel shows what was published to it first, and then never ends. */
function channelElements(variables: Variables) {
  const channel = textOf(variables.channel)
  const published = postsIn(channel).flatMap(({elementIds}) => elementIds.map(tileShape))
  if (channel.startsWith(COMMUNITY)) {
    const {items, meta} = pageOf(published, variables, PAGE_SIZE)
    return {__typename: 'ElementTileList', items, meta}
  }
  const list = elementList(channel, variables)
  if (pageFromVariables(variables) > 0) return list
  const items = [...published, ...list.items]
  const {nextPageCursor} = list.meta
  return {...list, items, meta: listMetadataShape(variables, items.length, nextPageCursor)}
}

function postsIn(channel: string): MockPost[] {
  const joined = listJoinedCommunities().map(({id}) => id)
  return allPosts().filter(post => {
    if (channel === 'communities:all') return post.communityId !== null
    if (channel === 'communities:joined') return joined.includes(post.communityId ?? '')
    if (channel.startsWith(COMMUNITY)) return COMMUNITY + post.communityId === channel
    return post.channel === channel
  })
}

/** One in two: the spotlight is a choice. */
function spotlightPosts(): MockPost[] {
  return allPosts().filter(({visibility}, place) => visibility === 'PUBLIC' && place % 2 === 0)
}

function sorted(posts: MockPost[], order: unknown): MockPost[] {
  if (order !== 'LATEST') return posts
  return [...posts].sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt))
}

function postList(posts: MockPost[], variables: Variables) {
  const {items, meta} = pageOf(posts, variables, PAGE_SIZE)
  return {__typename: 'ElementTileList', items: items.map(postedElementShape), meta}
}

function postedElementShape(post: MockPost) {
  const {id, title, body, createdAt, communityId, ownerId, elementIds} = post
  return {
    ...tileShape(elementIds[0] ?? ''),
    createdAt,
    owner: personShape(ownerId),
    group: groupShape(post),
    post: {
      __typename: 'ElementPost',
      id,
      title,
      body,
      createdAt,
      community: communityShape(communityId),
    },
  }
}

function tileShape(elementId: string) {
  const seed = seedOfPosted(elementId)
  if (seed) return elementTileShape({id: elementId, seed})
  const tile = recall(elementId)
  return tile ? feedElementTileShape(tile) : {__typename: 'MediaElementTile', id: elementId}
}

function groupShape(post: MockPost | undefined) {
  if (!post || post.elementIds.length < 2) return null
  return {
    __typename: 'ElementGroup',
    id: `group-${post.id}`,
    primaryElementId: post.elementIds[0],
    members: post.elementIds.map(tileShape),
  }
}

function elementPostShape({id, title, body, visibility, communityId}: MockPost) {
  const mentions = USERS.filter(({username}) => body?.includes(`@${username}`))
  return {
    __typename: 'ElementPost',
    id,
    title,
    body,
    visibility,
    topics: topicsIn(body),
    mentions: mentions.map(user => ({userId: user.id, username: user.username})),
    community: communityShape(communityId),
  }
}

function communityShape(communityId: string | null) {
  const community = communityId === null ? null : getMockCommunity(communityId)
  return community && {__typename: 'Community', ...community}
}
