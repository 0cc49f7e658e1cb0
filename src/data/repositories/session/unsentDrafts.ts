import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import {currentUserId} from './sessionStore'

/**
 * Keeps what is being written until it is sent, also when the phone ends the app. Each user has one
 * draft for each subject, such as a conversation.
 */
export function unsentDrafts<Draft extends {text: string; replyTo?: object | null}>(
  namespace: string,
) {
  const storage = getStorage(namespace)
  const keyOf = (subjectId: string) => `${currentUserId()}:${subjectId}`

  return {
    keep(subjectId: string, draft: Draft) {
      if (draft.text.trim() === '' && !draft.replyTo) storage.remove(keyOf(subjectId))
      else writeJson(storage, keyOf(subjectId), draft)
    },

    /** An earlier version of the app may have stored it: check what comes with the text. */
    find(subjectId: string): (Record<string, unknown> & {text: string}) | null {
      const stored = readJson(storage, keyOf(subjectId))
      return isRecord(stored) && isText(stored.text) ? {...stored, text: stored.text} : null
    },
  }
}
