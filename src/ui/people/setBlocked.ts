import {repositories} from '@/data/repositories/repositories'
import {confirmFollow} from '@/data/repositories/useFollowWishes'
import {i18n} from '@/platform/localisation'
import {useToastStore} from '@/ui/feedback'

/** Blocks somebody or lets them back in, and says how it went. True if the service did it. */
export async function setBlocked(userId: string, blocked: boolean): Promise<boolean> {
  const {showSuccess, showError} = useToastStore.getState()
  try {
    await repositories.profile.setBlocked(userId, blocked)
  } catch {
    showError({text: i18n.t(blocked ? 'toast.blockProfileFailed' : 'toast.unblockProfileFailed')})
    return false
  }
  // Who is blocked is no longer followed either, which lists show once they are let back in.
  if (blocked) repositories.profile.getProfile(userId).then(confirmFollow, () => {})
  showSuccess({text: i18n.t(blocked ? 'toast.profileBlocked' : 'toast.profileUnblocked')})
  return true
}
