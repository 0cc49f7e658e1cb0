import type {ProfileDetails} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {useFollowWishes} from '@/data/repositories/useFollowWishes'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {setBlocked} from '@/ui/people'

/** What the viewer is to a user. The profile shows each change at once, and takes back a refused one. */
export function useRelation(profile: ProfileDetails | null, refetch: () => Promise<void>) {
  const following = useOneAtATime()
  const blocking = useOneAtATime()
  const {change} = useFollowWishes(
    (id, follow) => repositories.profile.setFollowing(id, follow),
    id => repositories.profile.getProfile(id),
  )

  async function toggleFollow() {
    if (!profile) return
    await change(profile, !profile.isFollowed)
  }

  async function block() {
    if (!profile || !(await setBlocked(profile.id, true))) return
    // Who is blocked is no longer followed either, which shows once they are let back in.
    void refetch().catch(() => {})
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
