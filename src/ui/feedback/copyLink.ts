import type {TextKey} from '@/i18n/texts'
import {copyText} from '@/platform/clipboard'
import {i18n} from '@/platform/localisation'
import {useToastStore} from './toastStore'

/** Copies a text and says so; fails when the clipboard does not take it. */
export async function copyLink(text: string, toastKey: TextKey = 'toast.linkCopied') {
  await copyText(text)
  useToastStore.getState().showSuccess({text: i18n.t(toastKey)})
}
