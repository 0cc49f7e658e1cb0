import {useEffect, useMemo} from 'react'
import {queryOnce} from '@/data/client/requests'
import {useLiveAnswer} from '@/data/client/useLiveAnswer'
import {GetUserProfileDocument} from '@/data/operations/profiles'
import {GetBlockedUsersDocument} from '@/data/operations/social'
import {mapProfileDetails} from '@/data/repositories/mappers/users'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {refreshSessionUser} from '@/data/repositories/session/refreshSessionUser'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {readCachedMyProfile, saveCachedMyProfile} from '@/data/repositories/session/snapshots'
import {confirmFollow} from '@/data/repositories/useFollowWishes'
import {useLastPresent} from '@/platform/useLastPresent'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {FACES, useFollowerFaces} from './lists/useFollowerFaces'

type ProfileQuery = {
  /** The signed-in user's if left out. */
  userId?: string
  /** With the pictures of the first followers. */
  withFollowerPreview?: boolean
}

/** Who somebody is. The own profile is there at once, as it was last time. */
export function useProfile({userId, withFollowerPreview = false}: ProfileQuery) {
  const viewerId = useCurrentUser()?.id ?? ''
  const targetUserId = userId?.trim() || viewerId
  const isMyProfile = targetUserId === viewerId

  const variables = {userId: targetUserId, currentUserId: viewerId || undefined}
  const {data, error, fetching} = useLiveAnswer(GetUserProfileDocument, variables, {
    pause: !targetUserId,
  })
  // Blocking changes the list of blocked accounts only where that is held.
  useLiveAnswer(GetBlockedUsersDocument, {userId: viewerId}, {pause: isMyProfile || !viewerId})
  const {faces, revalidateFaces} = useFollowerFaces({
    userId: targetUserId,
    isMyProfile,
    skip: !withFollowerPreview,
  })

  const answer = data?.user
  const snapshot = useMemo(
    () => (isMyProfile && viewerId ? readCachedMyProfile(viewerId) : null),
    [isMyProfile, viewerId],
  )
  useEffect(() => {
    if (isMyProfile && viewerId && answer) saveCachedMyProfile(viewerId, answer)
  }, [isMyProfile, viewerId, answer])
  const {username, name, avatarUrl} = answer ?? {}
  // What was changed on another phone shows in the menu and the chats, too.
  useEffect(() => {
    if (isMyProfile && username) void refreshSessionUser()
  }, [isMyProfile, username, name, avatarUrl])

  // A failed refresh brings no data, and what is on show stays.
  const last = useLastPresent(answer ?? null)
  const user = data ? answer : last?.id === targetUserId ? last : snapshot
  const profile = useMemo<ProfileDetails | null>(() => {
    if (!user) return null
    const details = mapProfileDetails(user, viewerId)
    const places = Array<null>(Math.min(details.followerCount, FACES)).fill(null)
    return {...details, followerAvatars: faces ?? places}
  }, [user, viewerId, faces])

  // Lists that were read before show the person as followed, or no longer so.
  useEffect(() => {
    if (profile && !isMyProfile) confirmFollow(profile)
  }, [profile, isMyProfile])

  const refetch = useSteadyCallback(async () => {
    if (!targetUserId) return
    revalidateFaces()
    await Promise.all([
      queryOnce(GetUserProfileDocument, variables),
      !isMyProfile && viewerId ? queryOnce(GetBlockedUsersDocument, {userId: viewerId}) : null,
    ])
  })

  return {
    profile,
    isMyProfile,
    notFound: !fetching && !error && data?.user === null,
    error,
    refetch,
  }
}
