import {useEffect, useState} from 'react'
import {Provider} from 'urql'
import {getGraphQLClient} from '@/data/client/graphqlClient'
import {mockChat} from '@/data/mock/chat/mockChat'
import {ME} from '@/data/mock/people'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {startChatSync, stopChatSync} from '@/features/chat'
import {ChatThread} from '@/features/chat/thread/ChatThread'
import {Stage} from '../Shelf'

const MESSAGE_COUNT = 10_000
const WORDS = 'clay coast garden studio light paper linen shelf kiln glaze window later'.split(' ')

/** A conversation of many years, which answers. */
export function ChatRoom() {
  const [conversationId] = useState(manyMessages)
  useEffect(() => {
    startChatSync()
    return stopChatSync
  }, [])

  return (
    <Provider value={getGraphQLClient()}>
      <Stage height={700}>
        <ChatThread conversationId={conversationId} />
      </Stage>
    </Provider>
  )
}

function manyMessages() {
  useSessionStore.setState({status: 'signedIn', user: {...ME, hasVerifiedProfile: false}})
  const [conversation] = mockChat.conversations
  if (!conversation) throw new Error('The mock chat is empty')
  const {id, participants} = conversation
  for (let count = mockChat.messagesOf(id).length; count < MESSAGE_COUNT; count++) {
    const sender = participants[Math.floor(count / 3) % participants.length]
    const length = count % 11 === 0 ? 40 : 2 + ((count * 7) % 12)
    const words = Array.from({length}, (_, word) => WORDS[(count + word * 5) % WORDS.length])
    const answered = count % 40 === 0 ? mockChat.messagesOf(id)[200] : undefined
    mockChat.append(id, sender?.userId ?? ME.id, `${count} ${words.join(' ')}`, {
      createdAt: new Date(Date.now() - (MESSAGE_COUNT - count) * 240_000).toISOString(),
      reactions: count % 17 === 0 ? [{emoji: '👍', count: 1, userIds: [ME.id]}] : [],
      replyTo: answered
        ? {
            id: answered.id,
            senderId: answered.senderId,
            excerpt: answered.body,
            isImage: false,
            deleted: false,
          }
        : null,
    })
  }
  return id
}
