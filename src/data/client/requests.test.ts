/** @jest-environment node */
import type {ServerResponse} from 'node:http'
import {CategoriesDocument} from '@/data/operations/explore'
import {FollowUserDocument} from '@/data/operations/social'
import {loadClient} from './testing/loadClient'
import {sendJson, startServer, stopServers} from './testing/startServer'

afterEach(stopServers)

const categories = {
  data: {__typename: 'Query', categories: {__typename: 'CategoryList', items: []}},
}

it('sends the text with its hash, and says who is asking', async () => {
  const server = await startServer((_, response) => sendJson(response, categories))
  const {gql} = loadClient({urls: [server.url]})
  await gql(CategoriesDocument, {meta: {pageSize: 50}})

  const [request] = server.requests
  expect(request?.headers).toMatchObject({
    authorization: 'Bearer old',
    'x-client-name': 'tavik-android',
  })
  expect(request?.body).toMatchObject({
    query: CategoriesDocument.text,
    variables: {meta: {pageSize: 50}},
    extensions: {persistedQuery: {version: 1, sha256Hash: expect.stringMatching(/^[0-9a-f]{64}$/)}},
  })
})

it('asks once for all who ask, but again for those who ask after a change', async () => {
  const isAsked = Promise.withResolvers<void>()
  const isAnswered = Promise.withResolvers<void>()
  let followers = 0
  const server = await startServer(async ({operation}, response) => {
    if (operation === 'FollowUser') {
      followers += 1
      return sendJson(response, {data: {userFollow: {create: {success: true}}}})
    }
    const items = [{__typename: 'Category', id: `${followers}`, name: 'Followers'}]
    isAsked.resolve()
    await isAnswered.promise
    sendJson(response, {data: {categories: {__typename: 'CategoryList', items}}})
  })
  const {gql} = loadClient({urls: [server.url]})
  const ask = async () => (await gql(CategoriesDocument, {})).categories?.items[0]?.id

  const before = [ask(), ask()]
  await isAsked.promise
  await gql(FollowUserDocument, {input: {followerId: 'me', followeeId: 'you'}})
  const after = [ask(), ask()]
  isAnswered.resolve()
  expect(await Promise.all([...before, ...after])).toEqual(['0', '0', '1', '1'])
  expect(server.requests).toHaveLength(3)
})

const troubles: [title: string, answer: (response: ServerResponse) => void, error: object][] = [
  ['hangs up', response => response.destroy(), {kind: 'network'}],
  ['never answers', () => {}, {kind: 'timeout', message: 'Request timed out after 300ms'}],
  [
    'stops in the middle of its answer',
    response => response.writeHead(200, {'Content-Type': 'application/json'}).write('{"data":'),
    {kind: 'timeout'},
  ],
  [
    'dies in the middle of its answer',
    response => {
      response.writeHead(200, {'Content-Type': 'application/json', 'Content-Length': 99})
      response.write('{"data":', () => response.destroy())
    },
    {kind: 'network'},
  ],
  [
    'is hidden behind a gateway',
    response => response.writeHead(502, {'Content-Type': 'text/html'}).end('<h1>Bad gateway</h1>'),
    {kind: 'http', status: 502, message: 'HTTP 502'},
  ],
  [
    'answers with a web page',
    response => response.writeHead(200, {'Content-Type': 'text/html'}).end('<h1>Log in</h1>'),
    {kind: 'network', status: 200},
  ],
  ['answers with nothing', response => sendJson(response, {data: null}), {kind: 'graphql'}],
  [
    'refuses',
    response => sendJson(response, {errors: [{message: 'No', extensions: {code: 'CONFLICT'}}]}),
    {
      kind: 'graphql',
      message: 'No',
      graphQLErrors: [{message: 'No', extensions: {code: 'CONFLICT'}}],
    },
  ],
]

it.each(troubles)('tells what is wrong when the service %s', async (_, answer, error) => {
  const server = await startServer((_request, response) => answer(response))
  const {gql} = loadClient({urls: [server.url], timeoutMs: 300})

  await expect(gql(CategoriesDocument, {})).rejects.toMatchObject({name: 'ApiError', ...error})
  expect(server.requests).toHaveLength(1)
})
