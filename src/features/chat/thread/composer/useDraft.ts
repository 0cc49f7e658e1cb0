import {useState} from 'react'
import type {ChatUser} from '@/data/repositories/records/chat'
import type {Subject} from './ComposerBanner'
import {type PickedMention, withMention} from './mentions'

/** What is being written, and who was mentioned in it by a choice from the suggestions. */
export function useDraft(subject: Subject | undefined, nameOf: (userId: string) => string) {
  const [draft, write] = useState('')
  const [picked, setPicked] = useState<readonly PickedMention[]>([])

  const [lastSubject, setLastSubject] = useState(subject)
  if (subject !== lastSubject) {
    setLastSubject(subject)
    if (subject?.kind === 'edit') {
      const {body, mentionUserIds} = subject.message
      write(subject.draft ?? body)
      setPicked(mentionUserIds.map(userId => ({userId, name: nameOf(userId)})))
    }
  }

  return {
    draft,
    picked,
    write,

    mention({id: userId, name, username}: ChatUser) {
      const shownName = name || username
      if (!shownName) return
      write(withMention(draft, shownName))
      setPicked([...picked.filter(other => other.userId !== userId), {userId, name: shownName}])
    },

    clear({keepsWords = false} = {}) {
      if (!keepsWords) write('')
      setPicked([])
    },
  }
}
