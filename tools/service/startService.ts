import {once} from 'node:events'
import {createServer, type IncomingMessage, type ServerResponse} from 'node:http'
import type {AddressInfo} from 'node:net'
import {createAccounts} from './accounts'
import {createChat} from './chat'
import {createChatStream} from './chatStream'
import {isAffected, playFaults, type Faults} from './faults'
import {readFormFile} from './formFile'
import {answerGraphQL} from './graphql'
import {sendAsset, withMediaAddresses} from './media'
import {createSessions} from './sessions'
import {createUploads} from './uploads'

type Settings = {
  port?: number
  tokenLifeMs?: number
  faults?: Faults
  /** For tests: pictures are named as the app itself names them. */
  sharesAssets?: boolean
}

/** A service for trying the app out: the real protocol, with the mock world behind it. */
export async function startService({
  port = 0,
  tokenLifeMs = 900_000,
  faults = {},
  sharesAssets = false,
}: Settings = {}) {
  const accounts = createAccounts()
  const sessions = createSessions(tokenLifeMs)
  const uploads = createUploads()
  const stream = createChatStream()
  const chat = createChat(stream, sessions)

  async function answer(request: IncomingMessage, response: ServerResponse) {
    allowBrowsers(request, response)
    if (request.method === 'OPTIONS') return void response.writeHead(204).end()

    const origin = `http://${request.headers.host}`
    const {pathname} = new URL(request.url ?? '/', origin)
    const [, room, ...rest] = pathname.split('/')
    const body = await readBody(request)

    if (room === 'faults') {
      if (request.method === 'PUT') faults = JSON.parse(body.toString() || '{}')
      return sendJson(response, 200, faults)
    }
    const isSpared = room === 'media' ? !faults.media : !isAffected(faults, body)
    if (!isSpared && (await playFaults(faults, response))) return
    if (room === 'healthz') return void response.writeHead(200).end()
    if (room === 'uploads' && (request.method === 'PUT' || request.method === 'POST')) {
      const type = request.headers['content-type']
      const isForm = request.method === 'POST'
      const {mime, bytes} = isForm ? await readFormFile(type, body) : {mime: type, bytes: body}
      return void response.writeHead(uploads.accept(rest.join('/'), mime, bytes, origin)).end()
    }
    if (room === 'media' && rest[0] === '_probe') return void response.writeHead(204).end()
    if (room === 'media' && rest[0] === 'uploads') return uploads.send(rest[1] ?? '', response)
    if (room === 'media' && rest[0] === 'assets') {
      return sendAsset(decodeURIComponent(rest.slice(1).join('/')), request, response)
    }

    const accessToken = request.headers.authorization?.replace('Bearer ', '') ?? ''
    if (room === 'chat' && rest[0] === 'stream') {
      const userId = sessions.userOf(accessToken)
      if (!userId) return void response.writeHead(401).end()
      if (faults.streamLifeMs) setTimeout(() => response.destroy(), faults.streamLifeMs)
      return stream.connect(userId, request, response, origin)
    }
    if (room !== 'graphql') return void response.writeHead(404).end()
    if (request.method !== 'POST') return void response.writeHead(405).end()

    const asked: unknown = JSON.parse(body.toString())
    const context = {accounts, sessions, uploads, chat, origin, accessToken}
    const {status, body: result} = answerGraphQL(asked, context)
    sendJson(response, status, sharesAssets ? result : withMediaAddresses(result, origin))
  }

  const server = createServer((request, response) => {
    answer(request, response).catch(() => response.writeHead(400).end())
  })
  server.listen(port, '127.0.0.1')
  await once(server, 'listening')

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/graphql`,
    sessions,
    setFaults(next: Faults) {
      faults = next
    },
    stop() {
      server.closeAllConnections()
      server.close()
    },
  }
}

function allowBrowsers({headers}: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*')
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT')
  response.setHeader(
    'Access-Control-Allow-Headers',
    headers['access-control-request-headers'] ?? '*',
  )
}

async function readBody(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = []
  for await (const chunk of request) chunks.push(chunk)
  return Buffer.concat(chunks)
}

function sendJson(response: ServerResponse, status: number, body: unknown) {
  response.writeHead(status, {'Content-Type': 'application/json'}).end(JSON.stringify(body))
}
