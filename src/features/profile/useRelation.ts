import type {ProfileDetails} from '@/data/repositories/records/users'
import {useFollowWishes} from '@/data/repositories/useFollowWishes'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {setBlocked} from '@/ui/people'

/** What the viewer is to a user. The profile shows each change at once, and takes back a refused one. */
export function useRelation(profile: ProfileDetails | null) {
  const following = useOneAtATime()
  const blocking = useOneAtATime()
  const {change} = useFollowWishes()

  async function toggleFollow() {
    if (!profile) return
    await change(profile, !profile.isFollowed)
  }

  async function block() {
    if (profile) await setBlocked(profile.id, true)
  }

  async function unblock() {
    if (profile) await setBlocked(profile.id, false)
  }

  return {
    followPending: following.isBusy,
    blockPending: blocking.isBusy,
    toggleFollow: () => following.run(toggleFollow),
    block: () => blocking.run(block),
    unblock: () => blocking.run(unblock),
  }
}
