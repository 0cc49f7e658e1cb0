/** @jest-environment node */
import {EditProfilePhotoDocument} from '@/data/operations/account'
import {RegisterDocument} from '@/data/operations/auth'
import {CreateElementsFromImagesDocument, CreateUploadDocument} from '@/data/operations/creation'
import {openApp, openServiceApp} from '../testing/openServiceApp'

it('stays signed in while tokens can be renewed, and not a moment longer', async () => {
  const {service, repositories, useSessionStore, signIn} = await openServiceApp()
  await signIn()
  service.sessions.expireAccess()
  const {items} = await repositories.explore.getElements('art', null)
  expect(items.length).toBeGreaterThan(0)

  service.sessions.endAll()
  await expect(repositories.feed.getMe()).rejects.toMatchObject({kind: 'unauthenticated'})
  expect(useSessionStore.getState().status).toBe('signedOut')
})

it('sends a picture and finds it again under its address', async () => {
  const {repositories, signIn} = await openServiceApp()
  await signIn()
  const picture = 'data:image/png;base64,iVBORw0KGgo='
  await repositories.profile.updateAvatar(picture)

  const {avatar} = await repositories.feed.getMe()
  const address = typeof avatar === 'object' && avatar && 'uri' in avatar ? avatar.uri : ''
  const loaded = await fetch(`${address}?w=80&format=webp`)
  expect(loaded.headers.get('content-type')).toBe('image/png')
  expect((await loaded.arrayBuffer()).byteLength).toBe(8)
})

it('lets two users talk, and tells them afterwards what they have missed', async () => {
  const {service, ...wren} = await openServiceApp()
  const ines = openApp(service.url)
  await wren.signIn()
  await ines.signIn('ines.calder')
  const {chat} = ines.repositories
  const {id: conversationId} = await chat.startDirect('u-me')
  expect(conversationId).toBe('conv_mock_dm1')

  let heard: string[] = []
  const listen = () => chat.subscribe(({type}) => heard.push(type))
  const hears = async (type: string) => {
    while (!heard.includes(type)) await new Promise(resolve => setTimeout(resolve, 5))
  }
  const wrenSays = (body: string) =>
    wren.repositories.chat.sendMessage({conversationId, body, clientId: body})

  let leave = listen()
  await hears('connection')
  await wren.repositories.chat.sendTyping(conversationId)
  const {id} = await wrenSays('Hello')
  await hears('message.created')
  leave()
  expect(heard).toEqual(['connection', 'chat.typing', 'message.created'])

  heard = []
  await wrenSays('Are you there?')
  await wren.repositories.chat.retractMessage(id)
  leave = listen()
  await hears('message.deleted')
  leave()
  expect(heard).toEqual(['connection', 'message.created', 'message.deleted'])

  await ines.repositories.profile.setBlocked('u-me', true)
  await expect(wrenSays('Sorry')).rejects.toMatchObject({code: 'CHAT_BLOCKED'})
})

it('tells a wrong password from a closed account', async () => {
  const {repositories} = await openServiceApp()
  const login = (password: string) => repositories.auth.login({identifier: 'wren', password})
  expect(await login('short')).toMatchObject({ok: false, messageKey: 'auth.loginFailed'})
  expect(await login('haltnow')).toMatchObject({ok: false, messageKey: 'auth.accountSuspended'})
})

it('gives an address back to whoever had another one meanwhile', async () => {
  const {repositories, signIn} = await openServiceApp()
  await signIn()
  const {account} = repositories
  const details = await account.getAccountDetails()
  for (const email of ['new@mail.test', details.email]) {
    expect(await account.saveAccountDetails({...details, email})).toEqual({didSave: true})
  }
})

it('lets others in as before when the user has another password', async () => {
  const {repositories, signIn} = await openServiceApp()
  await signIn()
  const change = {password: 'a long secret', newPassword: 'another secret'}
  expect(await repositories.account.updatePassword(change)).toEqual({didSave: true})
  const login = () => repositories.auth.login({identifier: 'tomas', password: 'a long secret'})
  expect([await login(), await login()]).toEqual([{ok: true}, {ok: true}])
})

it('refuses a text that is not the one its hash stands for', async () => {
  const {service} = await openServiceApp()
  const {body} = {
    body: JSON.stringify({
      query: 'query IsEmailTaken { isEmailTaken }',
      extensions: {persistedQuery: {version: 1, sha256Hash: 'f'.repeat(64)}},
    }),
  }
  const answer = await fetch(service.url, {method: 'POST', body})
  expect(await answer.json()).toMatchObject({errors: [{extensions: {code: 'BAD_USER_INPUT'}}]})
})

it('renews a token once more when the answer got lost, but no earlier one', async () => {
  const {service, signIn, tokenStore} = await openServiceApp()
  await signIn()
  const first = tokenStore.get().refreshToken!
  const second = service.sessions.renew(first)!
  expect(service.sessions.renew(first)).toEqual(second)

  service.sessions.renew(second.refreshToken)
  expect(service.sessions.renew(first)).toBeNull()
})

it('gives an address one account, and a file one place and one use', async () => {
  const {signIn, gql, useSessionStore} = await openServiceApp()
  await signIn()
  const userId = useSessionStore.getState().user!.id
  const upload = async () => {
    const input = {purpose: 'ELEMENT', mime: 'image/png', size: 3} as const
    const {uploadId, uploadUrl} = (await gql(CreateUploadDocument, {input})).media.createUpload
    const headers = {'Content-Type': 'image/png'}
    const put = async () => (await fetch(uploadUrl, {method: 'PUT', headers, body: 'png'})).status
    return {uploadId, put}
  }
  const files = [await upload(), await upload()]
  const input = {userId, clusterId: null, uploadIds: files.map(({uploadId}) => uploadId)}
  const create = () => gql(CreateElementsFromImagesDocument, {input})
  const refusal = (code: string) => ({graphQLErrors: [{extensions: {code}}]})

  await expect(create()).rejects.toMatchObject(refusal('NOT_FOUND'))
  for (const {put} of files) expect([await put(), await put()]).toEqual([204, 409])
  expect(await create()).toEqual(await create())
  const photo = {input: {userId, uploadId: files[0]!.uploadId}}
  await expect(gql(EditProfilePhotoDocument, photo)).rejects.toMatchObject(
    refusal('BAD_USER_INPUT'),
  )

  const account = {input: {email: 'new@mail.test', password: 'a long secret'}}
  await gql(RegisterDocument, account)
  await expect(gql(RegisterDocument, account)).rejects.toMatchObject(refusal('ALREADY_EXISTS'))
})
