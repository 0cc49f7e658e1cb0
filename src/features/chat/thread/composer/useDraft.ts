import {useState} from 'react'
import type {ChatMessage, ChatUser} from '@/data/repositories/records/chat'
import {type PickedMention, withMention} from './mentions'

/** What is being written, and who was chosen from the suggestions to be mentioned in it. */
export type Draft = {text: string; picked: readonly PickedMention[]}

/** What the next message answers, or the message whose words are being changed. */
export type Subject = {
  kind: 'reply' | 'edit'
  message: ChatMessage
  /** New words that the service has refused; without them, an edit begins with the old ones. */
  draft?: Draft
}

const NOTHING: Draft = {text: '', picked: []}

export function useDraft(subject: Subject | undefined, nameOf: (userId: string) => string) {
  const [draft, setDraft] = useState(NOTHING)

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
