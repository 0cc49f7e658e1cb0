import type {ChatMessage} from '@/data/repositories/records/chat'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {changeThread, forThisUser, useChatStore} from './chatStore'
import {noteSent} from './sending'
import {withSentMessage} from './thread'

/** By user, message and conversation: where that ended before a forward that may have arrived. */
const unanswered = new Map<string, number>()

/** Gives the new message, or rejects with the reason why there is none. */
export function forwardMessage(message: ChatMessage, toConversationId: string) {
  return forThisUser(forwardOnce(message, toConversationId), {
    onAnswer(forwarded) {
      // Without a thread there is no place for it yet; it comes with the others.
      if (useChatStore.getState().threads[toConversationId]) {
        changeThread(toConversationId, thread => withSentMessage(thread, forwarded))
      }
      noteSent(forwarded)
    },
  })
}

/** The service would take a second try for another message, so a look comes first. */
async function forwardOnce(message: ChatMessage, toConversationId: string) {
  const {chat} = repositories
  const myUserId = useSessionStore.getState().user?.id
  const name = JSON.stringify([myUserId, message.id, toConversationId])

  const seqBefore = unanswered.get(name)
  if (seqBefore !== undefined) {
    const {items} = await chat.getMessages(toConversationId)
    const arrived = items.find(
      ({seq, senderId, forwarded, body, image}) =>
        seq > seqBefore &&
        senderId === myUserId &&
        forwarded &&
        body === message.body &&
        image?.uri === message.image?.uri,
    )
    unanswered.delete(name)
    if (arrived) return arrived
  }

  const {conversations} = useChatStore.getState()
  unanswered.set(name, conversations.find(({id}) => id === toConversationId)?.lastSeq ?? 0)
  const forwarded = await chat.forwardMessage(message.id, toConversationId)
  unanswered.delete(name)
  return forwarded
}
