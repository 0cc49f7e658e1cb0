/** @jest-environment node */
import {CategoriesDocument} from '@/data/operations/explore'
import {loadClient} from '../testing/loadClient'
import {sendJson, startServer, stopServers} from '../testing/startServer'

afterEach(stopServers)

const answered = {data: {categories: {items: []}}}

/** Its gateway can fail while the machine itself is still there. */
function startEndpoint(state: {isUp: boolean}) {
  return startServer(({path}, response) => {
    if (!state.isUp) return void response.writeHead(502).end()
    if (path === '/healthz') return void response.writeHead(200).end()
    sendJson(response, answered)
  })
}

it('moves on to an endpoint that answers, and from that to the next', async () => {
  const states = [{isUp: false}, {isUp: false}, {isUp: true}]
  const [first, second, third] = await Promise.all(states.map(startEndpoint))
  const {gql} = loadClient({urls: [first!.url, second!.url, third!.url]})
  const ask = () => gql(CategoriesDocument, {})

  for (let attempt = 0; attempt < 3; attempt++) {
    await expect(ask()).rejects.toMatchObject({kind: 'http', status: 502})
  }
  await ask()
  expect(third!.requests.map(({path}) => path)).toEqual(['/healthz', '/graphql'])

  states[1]!.isUp = true
  third!.stop()
  for (let attempt = 0; attempt < 3; attempt++) {
    await expect(ask()).rejects.toMatchObject({kind: 'network'})
  }
  await ask()
  expect(second!.requests.at(-1)?.path).toBe('/graphql')
})

it('tells when the service is back', async () => {
  const state = {isUp: false}
  const {url} = await startEndpoint(state)
  const {gql} = loadClient({urls: [url]})
  const {onServiceReturn} = jest.requireActual<
    typeof import('@/platform/connection/serviceReturn')
  >('@/platform/connection/serviceReturn')

  await expect(gql(CategoriesDocument, {})).rejects.toMatchObject({status: 502})
  state.isUp = true
  await gql(CategoriesDocument, {})
  await new Promise<void>(resolve => void onServiceReturn(resolve))
})
