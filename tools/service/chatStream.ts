import type {IncomingMessage, ServerResponse} from 'node:http'
import type {ChatNews} from '@/data/mock/chat/chatState'
import {messageShape} from '@/data/mock/graphql/chat'
import {withMediaAddresses} from './media'

type Told = {id: number; news: ChatNews; userIds: readonly string[]}
type Client = {userId: string; response: ServerResponse; origin: string}

/** Tells each open app what happens in its user's chats; after a break it goes on where it stopped. */
export function createChatStream() {
  const clients = new Set<Client>()
  const told: Told[] = []

  return {
    connect(userId: string, request: IncomingMessage, response: ServerResponse, origin: string) {
      const client = {userId, response, origin}
      const lastId = Number(request.headers['last-event-id'] ?? told.length)
      response.writeHead(200, {'Content-Type': 'text/event-stream', 'Cache-Control': 'no-store'})
      response.flushHeaders()
      // Whoever typed during the break has finished, or goes on.
      const missed = told.slice(lastId).filter(({news}) => news.type !== 'chat.typing')
      for (const event of missed) write(client, event)
      clients.add(client)
      response.on('close', () => clients.delete(client))
    },

    tell(news: ChatNews, userIds: readonly string[]) {
      const event = {id: told.length + 1, news, userIds}
      told.push(event)
      for (const client of clients) write(client, event)
    },
  }
}

export type ChatStream = ReturnType<typeof createChatStream>

function write({userId, response, origin}: Client, {id, news, userIds}: Told) {
  if (!userIds.includes(userId)) return
  const {type, ...event} = news
  const data = 'message' in event ? {...event, message: messageShape(event.message)} : event
  const text = JSON.stringify(withMediaAddresses(data, origin))
  response.write(`id: ${id}\nevent: ${type}\ndata: ${text}\n\n`)
}
