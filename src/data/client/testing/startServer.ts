import {once} from 'node:events'
import {createServer, type IncomingHttpHeaders, type ServerResponse} from 'node:http'
import type {AddressInfo} from 'node:net'

export type ServerRequest = {
  path: string
  headers: IncomingHttpHeaders
  /** The name of the operation asked for, if any. */
  operation?: string
  body: {query?: string; variables?: object; extensions?: object}
}

type Handler = (request: ServerRequest, response: ServerResponse) => void | Promise<void>

const stops: (() => void)[] = []

/** A real server on this machine, until the test ends. */
export async function startServer(handle: Handler) {
  const requests: ServerRequest[] = []
  const server = createServer(async (incoming, response) => {
    let text = ''
    for await (const chunk of incoming) text += chunk
    const body: ServerRequest['body'] = text ? JSON.parse(text) : {}
    const operation = /^\s*(?:query|mutation) (\w+)/.exec(body.query ?? '')?.[1]
    const request = {path: incoming.url ?? '', headers: incoming.headers, operation, body}
    requests.push(request)
    await handle(request, response)
  })
  server.listen(0, '127.0.0.1')
  await once(server, 'listening')
  const stop = () => {
    server.closeAllConnections()
    server.close()
  }
  stops.push(stop)

  const {port} = server.address() as AddressInfo
  return {url: `http://127.0.0.1:${port}/graphql`, requests, stop}
}

export function stopServers() {
  for (const stop of stops.splice(0)) stop()
}

export function sendJson(response: ServerResponse, body: unknown, status = 200) {
  response.writeHead(status, {'Content-Type': 'application/json'}).end(JSON.stringify(body))
}
