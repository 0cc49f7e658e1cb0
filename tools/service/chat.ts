import {memberIds} from '@/data/mock/chat/chatState'
import {mockChat} from '@/data/mock/chat/mockChat'
import {playReply} from '@/data/mock/chat/simulatedReply'
import {idsOf, recordOf, textOf, type Variables} from '@/data/mock/paging'
import {ChatError, chatPeer} from '@/data/repositories/records/chat'
import type {ChatStream} from './chatStream'
import type {Sessions} from './sessions'

/** What a chat with several users needs beyond the mock world's, which has one. */
export function createChat(stream: ChatStream, sessions: Sessions) {
  const blocks = new Set<string>()
  // It begins with those who are in it, whoever looks first.
  void mockChat.conversations
  mockChat.onNews = stream.tell

  const isApart = (one: string, other: string) =>
    blocks.has(`${one} ${other}`) || blocks.has(`${other} ${one}`)

  function refusePeer(userId: string, peerId = '') {
    if (isApart(userId, peerId)) throw new ChatError('Blocked', 'CHAT_BLOCKED')
  }

  return {
    /** Throws what the service says to somebody who may not. */
    check(operation: string, variables: Variables, userId: string) {
      const peerIn = (conversationId: unknown) =>
        chatPeer(mockChat.conversation(textOf(conversationId)), userId)?.userId
      if (operation === 'StartDirectChat') refusePeer(userId, textOf(variables.userId))
      if (operation === 'SendChatMessage') refusePeer(userId, peerIn(variables.conversationId))
      if (operation === 'ForwardChatMessage') refusePeer(userId, peerIn(variables.toConversationId))
      if (operation === 'CreateGroupChat' || operation === 'AddGroupChatMembers') {
        const apart = idsOf(variables.userIds).filter(id => isApart(userId, id))
        if (apart.length > 0) throw new ChatError('Member blocked', 'CHAT_MEMBER_BLOCKED', apart)
      }
    },

    /** What follows from something done. */
    follow(operation: string, variables: Variables, userId: string) {
      const {userToBlockId, userToUnblockId} = recordOf(variables.input)
      const conversationId = textOf(variables.conversationId)
      switch (operation) {
        case 'BlockOtherUser':
          return setBlocked(userId, textOf(userToBlockId), true)
        case 'UnblockOtherUser':
          return setBlocked(userId, textOf(userToUnblockId), false)
        case 'SendChatTyping': {
          const members = memberIds(mockChat.conversation(conversationId))
          return stream.tell({type: 'chat.typing', conversationId, userId}, members)
        }
        case 'SendChatMessage':
          return letAnswer(conversationId, userId)
      }
    },
  }

  function setBlocked(userId: string, otherId: string, blocked: boolean) {
    if (blocked) blocks.add(`${userId} ${otherId}`)
    else blocks.delete(`${userId} ${otherId}`)
    stream.tell({type: 'chat.blocked', userId: otherId, blocked}, [userId])
  }

  /** Somebody of the mock world answers, unless a real user is there who can. */
  function letAnswer(conversationId: string, userId: string) {
    const members = memberIds(mockChat.conversation(conversationId))
    if (members.some(id => id !== userId && sessions.isSignedIn(id))) return
    void playReply(mockChat, conversationId, event => {
      // The chat tells of the answer itself.
      if (event.type === 'chat.read' || event.type === 'chat.typing') stream.tell(event, members)
    })
  }
}

export type Chat = ReturnType<typeof createChat>
