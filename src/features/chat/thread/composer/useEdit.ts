import {ChatError} from '@/data/repositories/records/chat'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {editMessage} from '../../store/changing'
import {useChatErrorToast} from '../../useChatErrorToast'
import type {Edit, useDraft} from './useDraft'

/** Gives the new words back if the service does not take them, unless their writer has gone on. */
export function useEdit({draft, edit: begun, beginEdit, write}: ReturnType<typeof useDraft>) {
  const showError = useChatErrorToast()
  const giveBack = useSteadyCallback((edit: Edit, draftBefore: string, isGone: boolean) => {
    if (begun || draft.text !== draftBefore) return
    if (!isGone) beginEdit(edit)
    else if (draft.text === '') write({text: edit.text, picked: edit.picked})
  })

  return async (edit: Edit, mentionUserIds?: string[]) => {
    try {
      await editMessage(edit.message, edit.text, mentionUserIds)
    } catch (error) {
      showError(error, 'chat.editFailed', {CHAT_MESSAGE_DELETED: 'chat.messageNotFound'})
      const isGone = error instanceof ChatError && error.code === 'CHAT_MESSAGE_DELETED'
      giveBack(edit, draft.text, isGone)
    }
  }
}
