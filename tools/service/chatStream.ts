import type {IncomingMessage, ServerResponse} from 'node:http'
import {mockChat} from '@/data/mock/chat/mockChat'
import {playReply} from '@/data/mock/chat/simulatedReply'
import {messageShape} from '@/data/mock/graphql/chat'
import type {ChatStreamEvent} from '@/data/repositories/records/chat'
import {withMediaAddresses} from './media'

type Sent = {id: number; name: string; data: object}
type Client = {response: ServerResponse; origin: string}

/** Tells every open app what happens in the chat; after a break it goes on where it stopped. */
export function createChatStream() {
  const clients = new Set<Client>()
  const sent: Sent[] = []

  function publish({type, ...event}: ChatStreamEvent) {
    const data = 'message' in event ? {...event, message: messageShape(event.message)} : event
    const news = {id: sent.length + 1, name: type, data}
    sent.push(news)
    for (const client of clients) write(client, news)
  }

  return {
    connect(request: IncomingMessage, response: ServerResponse, origin: string) {
      const client = {response, origin}
      const lastId = Number(request.headers['last-event-id'] ?? sent.length)
      response.writeHead(200, {'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store'})
      response.flushHeaders()
      for (const news of sent.slice(lastId)) write(client, news)
      clients.add(client)
      response.on('close', () => clients.delete(client))
    },

    /** Somebody in the mock world reads the message and answers it. */
    answer(conversationId: string) {
      void playReply(mockChat, conversationId, publish)
    },
  }
}

export type ChatStream = ReturnType<typeof createChatStream>

function write({response, origin}: Client, {id, name, data}: Sent) {
  const text = JSON.stringify(withMediaAddresses(data, origin))
  response.write(`id: ${id}\nevent: ${name}\ndata: ${text}\n\n`)
}
