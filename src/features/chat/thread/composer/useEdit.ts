import {ChatError} from '@/data/repositories/records/chat'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {editMessage} from '../../store/changing'
import {useChatErrorToast} from '../../useChatErrorToast'
import type {Draft, Words} from './keptDrafts'
import type {Edit} from './useDraft'

type EditOptions = {
  draft: Draft
  isEditing: boolean
  onEdit: (edit: Edit) => void
  onWrite: (words: Words) => void
}

/** Gives the new words back if the service does not take them, unless their writer has gone on. */
export function useEdit({draft, isEditing, onEdit, onWrite}: EditOptions) {
  const showError = useChatErrorToast()
  const giveBack = useSteadyCallback((edit: Edit, draftBefore: string, isGone: boolean) => {
    if (isEditing || draft.text !== draftBefore) return
    if (!isGone) onEdit(edit)
    else if (draft.text === '') onWrite({text: edit.text, picked: edit.picked})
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
