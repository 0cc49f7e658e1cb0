import {repositories} from '@/data/repositories/repositories'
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
  showSuccess({text: i18n.t(blocked ? 'toast.profileBlocked' : 'toast.profileUnblocked')})
  return true
}
