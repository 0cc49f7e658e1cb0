import {useEffect, useState} from 'react'
import type {ChatMessage, ChatUser} from '@/data/repositories/records/chat'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {type Draft, keepDraft, keptDraft, NOTHING} from './keptDrafts'
import {withMention} from './mentions'

/** What the next message answers, or the message whose words are being changed. */
export type Subject = {
  kind: 'reply' | 'edit'
  message: ChatMessage
  /** New words that the service has refused; without them, an edit begins with the old ones. */
  draft?: Draft
}

export function useDraft(
  conversationId: string,
  subject: Subject | undefined,
  nameOf: (userId: string) => string,
) {
  const [draft, setDraft] = useState(() => keptDraft(conversationId))
  const isEditing = subject?.kind === 'edit'
  useEffect(() => {
    if (!isEditing) keepDraft(conversationId, draft)
  }, [conversationId, isEditing, draft])
  // The conversation may have been opened once more above, and the draft sent there.
  useRunOnReturn(() => setDraft(keptDraft(conversationId)), !isEditing)

  const [lastSubject, setLastSubject] = useState(subject)
  if (subject !== lastSubject) {
    setLastSubject(subject)
    if (subject?.kind === 'edit') {
      const {body, mentionUserIds} = subject.message
      const picked = mentionUserIds.map(userId => ({userId, name: nameOf(userId)}))
      setDraft(subject.draft ?? {text: body, picked})
    }
  }

  return {
    draft,
    setDraft,
    clear: () => setDraft(NOTHING),
    write: (text: string) => setDraft({...draft, text}),

    mention({id: userId, name, username}: ChatUser) {
      const shownName = name || username
      if (!shownName) return
      const others = draft.picked.filter(other => other.userId !== userId)
      setDraft({
        text: withMention(draft.text, shownName),
        picked: [...others, {userId, name: shownName}],
      })
    },
  }
}
