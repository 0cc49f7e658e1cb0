import {service} from '../testing/service'
import {tokenStore} from '@/data/client/auth/tokenStore'
import type {ChatStreamEvent} from '../records/chat'
import {ChatRealtime, chatStreamUrl} from './ChatRealtime'
import {parseStreamEvent} from './chatStreamEvents'

const STREAM = 'https://service.test/chat/stream'
const encoder = new TextEncoder()

/** Each connection is answered by hand. */
function aStream() {
  const connections: {headers: Headers; say: (text: string) => void; end: () => void}[] = []
  service.serves(STREAM, async (_url, {headers}) => {
    const body = new ReadableStream<Uint8Array>({
      start: controller =>
        void connections.push({
          headers: new Headers(headers),
          say: text => controller.enqueue(encoder.encode(text)),
          end: () => controller.close(),
        }),
    })
    return new Response(body)
  })
  return connections
}

beforeEach(() => {
  service.reset()
  jest.useFakeTimers()
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
})
afterEach(() => jest.useRealTimers())

it('goes on after a break where it stopped, for as long as somebody listens', async () => {
  const connections = aStream()
  const heard: ChatStreamEvent[] = []
  const stopListening = new ChatRealtime().subscribe(event => heard.push(event))
  await jest.advanceTimersByTimeAsync(500)

  const message = JSON.stringify({conversationId: 'c-1', message: {id: 'm-1', body: 'Hello'}})
  connections[0]?.say(`id: 7\nevent: message.created\ndata: ${message}\n\n`)
  connections[0]?.say(
    'id: 8\nevent: chat.typing\ndata: {"conversationId":"c-1","userId":"u-2"}\n\n',
  )
  connections[0]?.say('event: chat.read\ndata: {"broken\n\n')
  await jest.advanceTimersByTimeAsync(1)
  connections[0]?.end()
  await jest.advanceTimersByTimeAsync(5000)

  expect(heard).toMatchObject([
    {type: 'connection', state: 'open'},
    {type: 'message.created', message: {id: 'm-1', status: 'sent'}},
    {type: 'chat.typing', userId: 'u-2'},
    {type: 'connection', state: 'closed'},
    {type: 'connection', state: 'open'},
  ])
  expect(connections[1]?.headers.get('Authorization')).toBe('Bearer access')
  expect(connections[1]?.headers.get('Last-Event-ID')).toBe('7')

  stopListening()
  connections[1]?.end()
  await jest.advanceTimersByTimeAsync(5000)
  expect(connections).toHaveLength(2)
  expect(heard).toHaveLength(5)
})

it('renews the tokens before it knocks again where it was refused, until they are gone', async () => {
  let attempts = 0
  service.serves(STREAM, async () => {
    attempts += 1
    return new Response(null, {status: 401})
  })
  const stopListening = new ChatRealtime().subscribe(() => {})
  await jest.advanceTimersByTimeAsync(20_000)
  expect(service.sent().length).toBeGreaterThan(2)
  expect(attempts).toBe(1)

  service.answers({RefreshAccessToken: {auth: {refreshAccessToken: null}}})
  await jest.advanceTimersByTimeAsync(5000)
  const tries = service.sent().length
  await jest.advanceTimersByTimeAsync(20_000)
  expect(service.sent()).toHaveLength(tries)
  stopListening()
})

it('renews no token that a request has renewed meanwhile', async () => {
  const tokens: (string | null)[] = []
  service.serves(STREAM, async (_url, {headers}) => {
    tokens.push(new Headers(headers).get('Authorization'))
    return new Response(new ReadableStream(), {status: tokens.length === 1 ? 401 : 200})
  })
  const stopListening = new ChatRealtime().subscribe(() => {})
  await jest.advanceTimersByTimeAsync(500)
  tokenStore.set({accessToken: 'renewed', refreshToken: 'next'})
  await jest.advanceTimersByTimeAsync(5000)

  expect(tokens).toEqual(['Bearer access', 'Bearer renewed'])
  expect(service.sent()).toEqual([])
  stopListening()
})

it.each([
  ['https://a.test/graphql', 'https://a.test/chat/stream'],
  ['https://a.test/graphql/', 'https://a.test/chat/stream'],
  ['https://a.test/api/', 'https://a.test/api/chat/stream'],
])('finds the stream beside %s', (apiUrl, streamUrl) => {
  expect(chatStreamUrl(apiUrl)).toBe(streamUrl)
})

it.each([
  ['chat.read', {lastReadSeq: '17'}, {lastReadSeq: 17}],
  ['chat.read', {}, {lastReadSeq: 0}],
  ['chat.blocked', {userId: 'u-2'}, {type: 'chat.blocked', blocked: false}],
  ['participant.removed', {conversationId: 'c-1'}, {type: 'conversation.changed'}],
])('reads %s with %j', (name, data, event) => {
  expect(parseStreamEvent(name, JSON.stringify(data))).toMatchObject(event)
})

it.each([
  ['message.created', '{"conversationId":"c-1"}'],
  ['message.created', 'no json'],
  ['something.new', '{}'],
])('drops %s with %s', (name, text) => {
  expect(parseStreamEvent(name, text)).toBeUndefined()
})
