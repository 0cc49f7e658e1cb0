/** @jest-environment node */
import type {ServerResponse} from 'node:http'
import {CategoriesDocument} from '@/data/operations/explore'
import {FollowUserDocument} from '@/data/operations/social'
import {loadClient} from '../testing/loadClient'
import {sendJson, startServer, stopServers, type ServerRequest} from '../testing/startServer'

afterEach(stopServers)

const NEW_TOKENS = {accessToken: 'new', refreshToken: 'refresh-new'}

function answer({operation, headers}: ServerRequest, response: ServerResponse) {
  if (operation === 'RefreshAccessToken')
    return sendJson(response, {data: {auth: {refreshAccessToken: NEW_TOKENS}}})
  if (headers.authorization !== 'Bearer new')
    return sendJson(response, {errors: [{message: 'Expired'}]}, 401)
  if (operation === 'FollowUser')
    return sendJson(response, {data: {userFollow: {create: {success: true}}}})
  return sendJson(response, {data: {categories: {items: []}}})
}

it('renews an expired token once, however many requests meet it', async () => {
  const server = await startServer(async (request, response) => {
    // Some refusals come when the new token is there already.
    const isLate =
      server.requests.length % 4 === 0 && request.headers.authorization === 'Bearer old'
    if (isLate) await new Promise(resolve => setTimeout(resolve, 200))
    answer(request, response)
  })
  const {gql, tokenStore} = loadClient({urls: [server.url]})

  const questions = Array.from({length: 10}, (_, index) =>
    gql(CategoriesDocument, {meta: {pageSize: index + 1}}),
  )
  const follow = {input: {followerId: 'me', followeeId: 'you'}}
  const equalChanges = Array.from({length: 10}, () => gql(FollowUserDocument, follow))
  await Promise.all([...questions, ...equalChanges])

  const countOf = (name: string) =>
    server.requests.filter(({operation}) => operation === name).length
  expect(countOf('RefreshAccessToken')).toBe(1)
  expect(countOf('Categories')).toBe(20)
  expect(countOf('FollowUser')).toBe(20)
  expect(tokenStore.get()).toEqual(NEW_TOKENS)
})

it('renews the tokens of a client when asked to, though none was refused', async () => {
  const server = await startServer((request, response) =>
    answer({...request, headers: {authorization: 'Bearer new'}}, response),
  )
  const {gql, refreshGraphQLAuth} = loadClient({urls: [server.url]})
  await refreshGraphQLAuth()
  await gql(CategoriesDocument, {meta: {pageSize: 1}})
  await refreshGraphQLAuth()
  await gql(CategoriesDocument, {meta: {pageSize: 2}})
  expect(server.requests.map(({headers}) => headers.authorization)).toEqual([
    'Bearer old',
    undefined,
    'Bearer new',
  ])
})

it('hands on the second refusal', async () => {
  const server = await startServer((request, response) =>
    answer({...request, headers: {}}, response),
  )
  const {gql} = loadClient({urls: [server.url]})
  await expect(gql(CategoriesDocument, {})).rejects.toMatchObject({kind: 'unauthenticated'})
  expect(server.requests.map(({operation}) => operation)).toEqual([
    'Categories',
    'RefreshAccessToken',
    'Categories',
  ])
})

it('sends nothing of a user who left in the name of the next one', async () => {
  const server = await startServer(async (request, response) => {
    if (request.operation === 'RefreshAccessToken') {
      tokenStore.clear()
      clearGraphQLCache()
      tokenStore.set({accessToken: 'next user', refreshToken: 'refresh-next'})
    }
    answer(request, response)
  })
  const {gql, tokenStore, clearGraphQLCache} = loadClient({urls: [server.url]})

  const change = gql(FollowUserDocument, {input: {followerId: 'me', followeeId: 'you'}})
  await expect(change).rejects.toMatchObject({kind: 'unauthenticated'})
  expect(server.requests.map(({headers}) => headers.authorization)).toEqual([
    'Bearer old',
    undefined,
    undefined,
  ])
})
