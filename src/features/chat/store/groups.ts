import {
  type ChatConversation,
  ChatError,
  type ChatParticipant,
} from '@/data/repositories/records/chat'
import {repositories} from '@/data/repositories/repositories'
import {forThisUser, useChatStore} from './chatStore'
import {dropConversation, fetchConversation, keepConversations} from './keeping'

// All of these reject with the service's reason, for the screen to tell.

/** The conversation with that user, be it new or not. Its thread puts it into the list. */
export function openDirectChat(userId: string) {
  return repositories.chat.startDirect(userId)
}

export function createGroupChat(name: string | null, userIds: string[]) {
  return keepAnswer(repositories.chat.createGroup(name, userIds))
}

export async function renameGroupChat(conversationId: string, name: string | null) {
  await keepAnswer(repositories.chat.renameGroup(conversationId, name)).catch(
    unlessDone(conversationId, group => group?.name === name),
  )
}

export async function addGroupChatMembers(conversationId: string, userIds: string[]) {
  await keepAnswer(repositories.chat.addMembers(conversationId, userIds)).catch(
    unlessDone(conversationId, group => userIds.every(userId => roleIn(group, userId))),
  )
}

export async function removeGroupChatMember(conversationId: string, userId: string) {
  await keepAnswer(repositories.chat.removeMember(conversationId, userId)).catch(
    unlessDone(conversationId, group => !roleIn(group, userId)),
  )
}

export async function setGroupChatMemberRole(
  conversationId: string,
  userId: string,
  role: ChatParticipant['role'],
) {
  await keepAnswer(repositories.chat.setMemberRole(conversationId, userId, role)).catch(
    unlessDone(conversationId, group => roleIn(group, userId) === role),
  )
}

export async function leaveGroupChat(conversationId: string) {
  await forThisUser(repositories.chat.leaveGroup(conversationId), {
    onAnswer() {
      const {conversations, threads, unreadTotal} = useChatStore.getState()
      const unreadCount = conversations.find(({id}) => id === conversationId)?.unreadCount ?? 0
      const {[conversationId]: _left, ...otherThreads} = threads
      dropConversation(conversationId)
      useChatStore.setState({
        threads: otherThreads,
        unreadTotal: Math.max(0, unreadTotal - unreadCount),
      })
    },
  }).catch(unlessDone(conversationId, group => !group))
}

function keepAnswer(request: Promise<ChatConversation>) {
  return forThisUser(request, {onAnswer: conversation => keepConversations([conversation])})
}

/** Where only the answer got lost, the group itself tells that the service has changed it. */
function unlessDone(conversationId: string, isDone: (group?: ChatConversation) => boolean) {
  return async (error: unknown) => {
    if (error instanceof ChatError) throw error
    await fetchConversation(conversationId)
    const {conversations} = useChatStore.getState()
    if (!isDone(conversations.find(({id}) => id === conversationId))) throw error
  }
}

function roleIn(group: ChatConversation | undefined, userId: string) {
  return group?.participants.find(participant => participant.userId === userId)?.role
}
