import type {EntityLink, UpdaterCache} from '../config'
import {asId, asLink, inputOf} from './input'
import {changePage, LISTS_OF_POSTS} from './lists'

/** Its author still has it, but no list of communities shows it, and others show it as one of none. */
export function removePostFromCommunity(cache: UpdaterCache, variables: unknown) {
  const {postId} = inputOf(variables)
  takeOffCommunities(cache, ({id}) => id === postId)
}

export function removeBannedFromCommunity(cache: UpdaterCache, variables: unknown) {
  const {communityId, userId, removePosts} = inputOf(variables)
  if (removePosts !== true) return
  takeOffCommunities(cache, post => post.communityId === communityId && post.ownerId === userId)
}

type Post = {id?: string; communityId?: string; ownerId?: string}

function takeOffCommunities(cache: UpdaterCache, isRemoved: (post: Post) => boolean) {
  const linkOf = (key: string, field: string) => asLink(cache.readFieldByKey(key, field)) ?? ''
  const idOf = (key: string) => asId(cache.readFieldByKey(key, 'id'))
  const postOf = ({__ref}: EntityLink): Post => {
    const post = linkOf(__ref, 'post')
    return {
      id: idOf(post),
      communityId: idOf(linkOf(post, 'community')),
      ownerId: idOf(linkOf(__ref, 'owner')),
    }
  }
  const removed = new Set<string>()
  for (const list of LISTS_OF_POSTS.flatMap(name => cache.rootFieldKeys(name))) {
    changePage(cache, list, items => {
      const gone = items.filter(item => isRemoved(postOf(item)))
      for (const {__ref} of gone) removed.add(linkOf(__ref, 'post'))
      if (gone.length === 0 || !list.includes('"channel":"communit')) return undefined
      return {items: items.filter(item => !gone.includes(item)), countChange: -gone.length}
    })
  }
  for (const key of removed) cache.writeFieldByKey(key, 'community', null)
}
