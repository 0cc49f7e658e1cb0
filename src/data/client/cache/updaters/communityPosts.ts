import type {EntityLink, UpdaterCache} from '../config'
import {asId, asRecord, inputOf} from './input'
import {changePage} from './lists'

/** Its author still has it, but no list of this community shows it, nor one of several. */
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
  const idIn = (link: unknown) => {
    const key = asRecord(link).__ref
    return typeof key === 'string' ? asId(cache.readFieldByKey(key, 'id')) : undefined
  }
  const postOf = ({__ref}: EntityLink): Post => {
    const post = asRecord(cache.readFieldByKey(__ref, 'post'))
    return {
      id: idIn(post),
      communityId: idIn(cache.readFieldByKey(String(post.__ref), 'community')),
      ownerId: idIn(cache.readFieldByKey(__ref, 'owner')),
    }
  }
  for (const list of cache.rootFieldKeys('channelElements')) {
    if (!list.includes('"channel":"communit')) continue
    changePage(cache, list, items => {
      const others = items.filter(item => !isRemoved(postOf(item)))
      const countChange = others.length - items.length
      return countChange < 0 ? {items: others, countChange} : undefined
    })
  }
}
