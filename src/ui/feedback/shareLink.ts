import {i18n} from '@/platform/localisation'
import {shareText} from '@/platform/outside/sharing'
import {useToastStore} from './toastStore'

/** Offers a text with a link to other apps. Where it can only be copied, the user is told. */
export async function shareLink(text: string) {
  const isShared = await shareText(text)
  if (!isShared) useToastStore.getState().showSuccess({text: i18n.t('toast.linkCopied')})
}
