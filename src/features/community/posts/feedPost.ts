import type {FeedPostExtras} from '@/data/operations/posts'
import type {FeedElementTile} from '@/data/operations/tiles'
import {treatmentFor} from '@/data/repositories/contentFiltering'
import {mapCommunityUser} from '@/data/repositories/mappers/communities'
import {toElementTile} from '@/data/repositories/mappers/elementTiles'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'
import type {ContentFilterSettings} from '@/data/repositories/records/account'
import type {CommunityUser} from '@/data/repositories/records/communities'
import type {ElementTileItem} from '@/data/repositories/records/elements'

export type PostCommunity = {id: string; name: string; viewerIsOwner: boolean}

/** What somebody published: one element, or several together. */
export type FeedPost = {
  /** Of the card in its list. */
  key: string
  /** The one that the post stands for. */
  element: ElementTileItem
  /** Never empty. */
  elements: readonly ElementTileItem[]
  /** Where the card opens. */
  initialIndex: number
  author: CommunityUser | null
  postId: string | null
  title: string | null
  body: string | null
  community: PostCommunity | null
  createdAt: string | null
}

export type PostAnswer = FeedElementTile & FeedPostExtras

const posts = new WeakMap<PostAnswer, FeedPost>()

/** Each post once, though a group may come with every one of its elements. */
export function toFeedPosts(answers: readonly PostAnswer[]): FeedPost[] {
  const taken = new Set<string>()
  return mapReadable(answers, toFeedPost).filter(({key, postId, elements}) => {
    const ids = [key, ...(postId ? [postId] : []), ...elements.map(({id}) => id)]
    if (ids.some(id => taken.has(id))) return false
    for (const id of ids) taken.add(id)
    return true
  })
}

/** The same record for the same answer: when a page is added, the cards before it need no drawing. */
function toFeedPost(answer: PostAnswer): FeedPost {
  const known = posts.get(answer)
  if (known) return known
  const post = mapFeedPost(answer)
  posts.set(answer, post)
  return post
}

function mapFeedPost(answer: PostAnswer): FeedPost {
  const {group, post, owner} = answer
  const element = toElementTile(answer)
  const members = mapReadable(group?.members ?? [], member =>
    member.id === element.id ? element : toElementTile(member),
  )
  return {
    key: group?.id ?? post?.id ?? element.id,
    element,
    elements: members.length > 0 ? members : [element],
    initialIndex: Math.max(members.indexOf(element), 0),
    author: owner ? mapCommunityUser(owner) : null,
    postId: post?.id ?? null,
    title: post?.title?.trim() || null,
    body: post?.body?.trim() || null,
    community: post?.community
      ? {
          id: post.community.id,
          name: post.community.name,
          viewerIsOwner: post.community.viewerIsOwner === true,
        }
      : null,
    createdAt: post?.createdAt ?? answer.createdAt ?? null,
  }
}

/** Leaves out what the user hides, and with its last element the post. */
export function withoutHidden(
  feedPosts: readonly FeedPost[],
  settings: ContentFilterSettings,
): FeedPost[] {
  const isShown = (element: ElementTileItem) => treatmentFor(element, settings) !== 'Hide'
  return feedPosts.flatMap(post => {
    if (post.elements.every(isShown)) return post
    const elements = post.elements.filter(isShown)
    const [first] = elements
    if (!first) return []
    const element = elements.includes(post.element) ? post.element : first
    return {...post, element, elements, initialIndex: elements.indexOf(element)}
  })
}
