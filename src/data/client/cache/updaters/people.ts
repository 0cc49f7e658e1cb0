import type {EntityLink, UpdaterCache} from '../config'
import {asId, asNumber, asRecord, asText, type Input} from './input'
import {changeList, changeStatistics} from './lists'

export function updateUserProfileFollowState(
  cache: UpdaterCache,
  {followerId, followeeId}: Input,
  isFollowed: boolean,
) {
  const id = asId(followeeId)
  if (id === undefined) return
  changeStatistics(cache, followerId, 'numberOfFollowing', isFollowed ? 1 : -1)
  const profile = `UserPublicProfile:${id}`
  const isCounted = cache.readFieldByKey(profile, 'isFollowed') === isFollowed
  cache.writeFieldByKey(profile, 'isFollowed', isFollowed)
  if (isCounted) return

  const statistics = asRecord(cache.readFieldByKey(profile, 'statistics'))
  const count = asNumber(statistics.numberOfFollowers)
  if (count === undefined) return
  const numberOfFollowers = Math.max(0, count + (isFollowed ? 1 : -1))
  cache.writeFieldByKey(profile, 'statistics', {...statistics, numberOfFollowers})
}

/** The block shows on the other one's profile and in the own list of blocked accounts. */
export function updateUserProfileBlockedState(
  cache: UpdaterCache,
  userId: unknown,
  otherUserId: unknown,
  isBlocked: boolean,
) {
  const id = asId(otherUserId)
  if (id === undefined) return
  cache.writeFieldByKey(`UserPublicProfile:${id}`, 'isBlockedByUser', isBlocked)

  const ownId = asId(userId)
  if (ownId === undefined) return
  changeList(cache, 'blockedUsers', {userId: ownId}, items => {
    const others = items.filter(({__ref}) => cache.readFieldByKey(__ref, 'id') !== id)
    const isListed = others.length < items.length
    if (isListed === isBlocked) return undefined
    return isBlocked
      ? {items: [blockedUser(cache, id), ...items], countChange: 1}
      : {items: others, countChange: -1}
  })
}

/** The list shows accounts, which say less of other people than their profiles do. */
function blockedUser(cache: UpdaterCache, id: string): EntityLink {
  const user = `User:${id}`
  const profile = (field: string) => cache.readFieldByKey(`UserPublicProfile:${id}`, field)
  if (cache.readFieldByKey(user, 'username') === undefined) {
    cache.writeEntityByKey(user, {
      id,
      username: asText(profile('username')) ?? null,
      fullName: asText(profile('name')) ?? null,
      avatarUrl: asText(profile('avatarUrl')) ?? null,
    })
  }
  if (cache.readFieldByKey(user, 'isVerifiedProfile') === undefined) {
    const verified = profile('verifiedProfile')
    const isVerifiedProfile = verified === undefined ? null : verified !== null
    cache.writeFieldByKey(user, 'isVerifiedProfile', isVerifiedProfile)
  }
  return {__ref: user}
}
