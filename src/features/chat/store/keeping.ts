import {type ChatConversation, ChatError} from '@/data/repositories/records/chat'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {changeConversations, forThisUser, nextMoment} from './chatStore'
import {withConversation} from './conversations'
import type {Moment} from './thread'
import {keepUnsent} from './unsent'

/** By conversation, when the latest answer about it was asked for. An older one tells less. */
const askedAt = new Map<string, Moment>()

/** Takes over what the service says of conversations; a change that it made is asked for just now. */
export function keepConversations(answered: readonly ChatConversation[], moment = nextMoment()) {
  const myUserId = useSessionStore.getState().user?.id
  const latest = answered.filter(({id}) => (askedAt.get(id) ?? 0) <= moment)
  for (const {id} of latest) askedAt.set(id, moment)
  changeConversations(known =>
    latest.reduce((all, conversation) => withConversation(all, conversation, myUserId), known),
  )
}

/** For one that the user has left, or that the service no longer knows: no late answer revives it. */
export function dropConversation(conversationId: string) {
  askedAt.set(conversationId, nextMoment())
  keepUnsent(conversationId, [])
  changeConversations(known => known.filter(({id}) => id !== conversationId))
}

/** The only way in which a conversation goes without the user's doing: the service denies it. */
export function dropIfGone(conversationId: string, error: unknown) {
  if (error instanceof ChatError && error.code === 'NOT_FOUND') dropConversation(conversationId)
}

/** Never rejects. */
export async function fetchConversation(conversationId: string) {
  const moment = nextMoment()
  await forThisUser(repositories.chat.getConversation(conversationId), {
    onAnswer: conversation => keepConversations([conversation], moment),
    onFailure: error => dropIfGone(conversationId, error),
  }).catch(() => {
    // What is known of it stays.
  })
}
