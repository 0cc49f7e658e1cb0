import {ChatError, type ChatMessage} from '@/data/repositories/records/chat'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {editMessage} from '../../store/changing'
import {useChatErrorToast} from '../../useChatErrorToast'
import type {Draft} from './keptDrafts'
import type {Subject} from './useDraft'

type EditOptions = {
  /** The user has begun nothing else. */
  isIdle: boolean
  onSubject: (subject: Subject) => void
  onDraft: (draft: Draft) => void
}

/** Gives the new words back if the service does not take them. */
export function useEdit({isIdle, onSubject, onDraft}: EditOptions) {
  const showError = useChatErrorToast()
  const giveBack = useSteadyCallback((message: ChatMessage, draft: Draft, isGone: boolean) => {
    if (!isIdle) return
    if (isGone) onDraft(draft)
    else onSubject({kind: 'edit', message, draft})
  })

  return async (message: ChatMessage, draft: Draft, mentionUserIds?: string[]) => {
    try {
      await editMessage(message, draft.text, mentionUserIds)
    } catch (error) {
      showError(error, 'chat.editFailed', {CHAT_MESSAGE_DELETED: 'chat.messageNotFound'})
      const isGone = error instanceof ChatError && error.code === 'CHAT_MESSAGE_DELETED'
      giveBack(message, draft, isGone)
    }
  }
}
