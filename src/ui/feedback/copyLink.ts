import type {TextKey} from '@/i18n/texts'
import {i18n} from '@/platform/localisation'
import {copyText} from '@/platform/outside/clipboard'
import {useToastStore} from './toastStore'

/** Copies a text and says so; fails when the clipboard does not take it. */
export async function copyLink(text: string, toastKey: TextKey = 'toast.linkCopied') {
  await copyText(text)
  useToastStore.getState().showSuccess({text: i18n.t(toastKey)})
}
