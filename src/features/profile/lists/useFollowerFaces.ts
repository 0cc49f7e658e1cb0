import {useEffect, useMemo} from 'react'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import {mapReadable} from '@/data/repositories/mappers/mapReadable'
import {readCachedMyFollowers, saveCachedMyFollowers} from '@/data/repositories/session/snapshots'
import {useFollowers} from './useUserFollows'

export const FACES = 3
const NOBODY: [] = []

type FollowerFaces = {userId: string; isMyProfile: boolean; skip: boolean}

/**
 * The pictures of a user's first followers; null while they are on their way. The own ones are there
 * at once, as they were last time.
 */
export function useFollowerFaces({userId, isMyProfile, skip}: FollowerFaces) {
  const {items, hasResolvedFirstPage, error, revalidate} = useFollowers({
    userId,
    pageSize: FACES,
    skip,
  })
  const isMine = isMyProfile && !skip
  const snapshot = useMemo(() => (isMine ? readCachedMyFollowers(userId) : null), [isMine, userId])
  useEffect(() => {
    if (isMine && hasResolvedFirstPage) saveCachedMyFollowers(userId, items)
  }, [isMine, hasResolvedFirstPage, userId, items])

  const isKnown = hasResolvedFirstPage || items.length > 0
  const followers = isKnown ? items : (snapshot ?? (skip || error ? NOBODY : null))
  const faces = useMemo(
    () =>
      followers &&
      mapReadable(followers, ({follower: {id, avatarUrl}}) => ({
        avatar: imageFromUrl(avatarUrl),
        seed: id,
      })).slice(0, FACES),
    [followers],
  )
  return {faces, revalidateFaces: revalidate}
}
