import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {useToastStore} from '@/ui/feedback'

/** What the viewer is to a user. The profile shows each change at once, and takes back a refused one. */
export function useRelation(profile: ProfileDetails | null, refetch: () => Promise<void>) {
  const {t} = useTranslation()
  const [followPending, setFollowPending] = useState(false)
  const [blockPending, setBlockPending] = useState(false)

  async function toggleFollow() {
    if (!profile || followPending) return
    setFollowPending(true)
    await repositories.profile.setFollowing(profile.id, !profile.isFollowed).catch(() => {})
    setFollowPending(false)
  }

  async function setBlocked(blocked: boolean) {
    if (!profile || blockPending) return
    const {showSuccess, showError} = useToastStore.getState()
    setBlockPending(true)
    try {
      await repositories.profile.setBlocked(profile.id, blocked)
      showSuccess({text: t(blocked ? 'toast.profileBlocked' : 'toast.profileUnblocked')})
      // Who is blocked is no longer followed either, which shows once they are let back in.
      if (blocked) void refetch().catch(() => {})
    } catch {
      showError({text: t(blocked ? 'toast.blockProfileFailed' : 'toast.unblockProfileFailed')})
    }
    setBlockPending(false)
  }

  return {
    followPending,
    blockPending,
    toggleFollow: () => void toggleFollow(),
    block: () => void setBlocked(true),
    unblock: () => void setBlocked(false),
  }
}
