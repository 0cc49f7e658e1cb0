import type {ChatConversation, ChatParticipant} from '@/data/repositories/records/chat'
import {repositories} from '@/data/repositories/repositories'
import {forThisUser, useChatStore} from './chatStore'
import {dropConversation, keepConversations} from './keeping'

// All of these reject with the service's reason, for the screen to tell.

/** The conversation with that user, be it new or not. Its thread puts it into the list. */
export function openDirectChat(userId: string) {
  return repositories.chat.startDirect(userId)
}

export function createGroupChat(name: string | null, userIds: string[]) {
  return keepAnswer(repositories.chat.createGroup(name, userIds))
}

export async function renameGroupChat(conversationId: string, name: string | null) {
  await keepAnswer(repositories.chat.renameGroup(conversationId, name))
}

export async function addGroupChatMembers(conversationId: string, userIds: string[]) {
  await keepAnswer(repositories.chat.addMembers(conversationId, userIds))
}

export async function removeGroupChatMember(conversationId: string, userId: string) {
  await keepAnswer(repositories.chat.removeMember(conversationId, userId))
}

export async function setGroupChatMemberRole(
  conversationId: string,
  userId: string,
  role: ChatParticipant['role'],
) {
  await keepAnswer(repositories.chat.setMemberRole(conversationId, userId, role))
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
  })
}

function keepAnswer(request: Promise<ChatConversation>) {
  return forThisUser(request, {onAnswer: conversation => keepConversations([conversation])})
}
