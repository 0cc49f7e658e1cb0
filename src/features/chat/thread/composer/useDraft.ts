import {useEffect, useState} from 'react'
import type {ChatMessage, ChatReplyRef, ChatUser} from '@/data/repositories/records/chat'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {useIsUnsent} from '../../store/useIsUnsent'
import {keepDraft, keptDraft, NOTHING, type Words} from './keptDrafts'
import {withMention} from './mentions'

/** New words for a message that was sent before. */
export type Edit = Words & {message: ChatMessage}

/** What stands in the field: the next message, or for a while the words of an older one. */
export function useDraft(conversationId: string) {
  const [draft, setDraft] = useState(() => keptDraft(conversationId))
  const [edit, setEdit] = useState<Edit | null>(null)
  useEffect(() => keepDraft(conversationId, draft), [conversationId, draft])
  // The conversation may have been opened once more above, and the draft sent there.
  useRunOnReturn(() => setDraft(keptDraft(conversationId)))

  const isUnsent = useIsUnsent(conversationId, edit?.message.id)
  if (edit && isUnsent) {
    setEdit(null)
    // Its own words go with the message; new ones can still be said.
    const isNew = edit.text !== edit.message.body
    if (isNew && draft.text === '') setDraft({...draft, text: edit.text, picked: edit.picked})
  }

  const {text, picked} = edit ?? draft
  function write(words: Partial<Words>) {
    if (edit) setEdit({...edit, ...words})
    else setDraft({...draft, ...words})
  }

  return {
    text,
    picked,
    draft,
    edit,
    write,

    mention({id: userId, name, username}: ChatUser) {
      const shownName = name || username
      if (!shownName) return
      const others = picked.filter(other => other.userId !== userId)
      write({text: withMention(text, shownName), picked: [...others, {userId, name: shownName}]})
    },

    /** Goes on with the words in the field, unless others were waiting. */
    reply(message: ChatMessage) {
      const words = draft.text === '' ? {text, picked} : draft
      setDraft({...words, replyTo: quoteOf(message)})
      setEdit(null)
    },

    beginEdit: setEdit,

    /** Puts aside the edit, else the quote; what was being written stays. */
    cancel() {
      if (edit) setEdit(null)
      else setDraft({...draft, replyTo: null})
    },

    /** For words that are on their way. */
    clear() {
      if (edit) setEdit(null)
      else setDraft(NOTHING)
    },
  }
}

function quoteOf({id, senderId, body, image, deletedAt}: ChatMessage): ChatReplyRef {
  const isImage = body === '' && image !== null
  return {id, senderId, excerpt: body, isImage, deleted: deletedAt !== null}
}
