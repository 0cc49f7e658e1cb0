/** @jest-environment node */
import type {ElementCreateItem} from '../records/elements'
import {openApp, openServiceApp} from '../testing/openServiceApp'

// Node has no storage.
jest.mock('react-native-mmkv', () => ({
  createMMKV() {
    const values = new Map<string, string>()
    return {
      getString: (key: string) => values.get(key),
      getBoolean: (key: string) => values.get(key),
      set: (key: string, value: string) => values.set(key, value),
    }
  },
}))

type App = Awaited<ReturnType<typeof openServiceApp>>

const aPhoto = (content: string) => {
  const uri = `data:image/png;base64,${btoa(content)}`
  return {kind: 'media', uri, width: 1, height: 1, isVideo: false} as const
}
const photos = [aPhoto('one'), aPhoto('two')]
const countElements = async ({repositories}: App) =>
  (await repositories.profile.getElements(undefined, null, 100)).items.length
const ELEMENT = 'listed-1-el-1'

const things: [
  thing: string,
  operation: string,
  ask: (app: App) => Promise<unknown>,
  count: (app: App) => Promise<number>,
  added: number,
][] = [
  [
    'a group of photos',
    'CreateElementsFromImages',
    ({repositories}) => repositories.element.create({type: 'profile'}, photos),
    countElements,
    2,
  ],
  [
    'a note and a photo',
    'CreateElementFromImage',
    ({repositories}) =>
      repositories.element.create({type: 'profile'}, [{kind: 'note', text: 'Hello'}, photos[0]!]),
    countElements,
    2,
  ],
  [
    'a note',
    'CreateElementFromText',
    ({repositories}) =>
      repositories.element.create({type: 'profile'}, [{kind: 'note', text: 'Hello'}]),
    countElements,
    1,
  ],
  [
    'a link in a collection',
    'CreateElementFromUrl',
    ({repositories}) =>
      repositories.element.create({type: 'cluster', clusterId: 'me-c-0'}, [
        {kind: 'url', url: 'https://kiln.example'},
      ]),
    async ({repositories}) => (await repositories.cluster.getElements('me-c-0', null)).items.length,
    1,
  ],
  [
    'a collection',
    'CreateCluster',
    ({repositories}) => repositories.cluster.createCluster({name: 'Lamps', isPrivate: false}),
    async ({repositories}) => (await repositories.profile.getCollections()).length,
    1,
  ],
  [
    'a comment',
    'CreateElementComment',
    ({repositories}) => repositories.comments.createComment(ELEMENT, 'Lovely\n\n\nlight'),
    async ({repositories}) => (await repositories.comments.listComments(ELEMENT)).items.length,
    1,
  ],
  [
    'a community',
    'CreateCommunity',
    ({repositories}) =>
      repositories.communities.create({name: 'Lamps', description: null, rules: null}),
    async ({repositories}) => (await repositories.communities.listJoined()).length,
    1,
  ],
  [
    'a group',
    'CreateGroupChat',
    ({repositories}) => repositories.chat.createGroup('Lamps', ['u-2', 'u-3']),
    async ({repositories}) => (await repositories.chat.getConversations()).items.length,
    1,
  ],
  [
    'a message',
    'SendChatMessage',
    ({repositories}) =>
      repositories.chat.sendMessage({conversationId: 'conv_mock_dm1', body: 'Hi', clientId: '1'}),
    async ({repositories}) =>
      (await repositories.chat.getMessages('conv_mock_dm1')).items.filter(({body}) => body === 'Hi')
        .length,
    1,
  ],
]

it.each(things)('makes %s only once', async (_, operation, ask, count, added) => {
  const app = await openServiceApp()
  await app.signIn()
  const before = await count(app)

  app.service.setFaults({connection: 'lose', operations: [operation]})
  await expect(ask(app)).rejects.toHaveProperty('message')
  app.service.setFaults({})
  await ask(app)
  expect(await count(app)).toBe(before + added)
})

it('makes a note only once, though the app ended before its answer came, and photos came since', async () => {
  const app = await openServiceApp()
  const create = (items: ElementCreateItem[]) =>
    app.repositories.element.create({type: 'profile'}, items)
  const write = () => create([{kind: 'note', text: 'Hello'}])
  await app.signIn()
  const before = await countElements(app)

  app.service.setFaults({connection: 'lose', operations: ['CreateElementFromText']})
  await expect(write()).rejects.toHaveProperty('message')
  app.service.setFaults({})
  // It forgets all but what is stored, as the end of the app does.
  app.useSessionStore.getState().signOut()
  await app.signIn()
  await create(Array.from({length: 6}, (_, count) => aPhoto(`${count}`)))
  await write()
  expect(await countElements(app)).toBe(before + 7)
})

it('makes a link for a second community, though the first request for it got lost', async () => {
  const app = await openServiceApp()
  const share = (communityId: string) => {
    const options = {visibility: 'PUBLIC', audienceUserIds: null, channel: null} as const
    const link = {
      kind: 'url',
      url: 'https://kiln.example',
      post: {...options, communityId},
    } as const
    return app.repositories.element.create({type: 'profile'}, [link])
  }
  await app.signIn()
  const before = await countElements(app)
  await share('clay')

  app.service.setFaults({connection: 'drop', operations: ['CreateElementFromUrl']})
  await expect(share('glaze')).rejects.toHaveProperty('message')
  app.service.setFaults({})
  await share('glaze')
  expect(await countElements(app)).toBe(before + 2)
})

it('finds a lost reply to a reply, and takes no earlier comment for it', async () => {
  const app = await openServiceApp()
  const {comments} = app.repositories
  await app.signIn()
  const top = await comments.createComment(ELEMENT, 'Which kiln?')
  const reply = await comments.createComment(ELEMENT, 'Lovely', top.id)
  for (let count = 2; count <= 10; count++) await comments.createComment(ELEMENT, 'More', top.id)

  const now = Date.now()
  jest.spyOn(Date, 'now').mockReturnValue(now + 120_000)
  const answer = () => comments.createComment(ELEMENT, 'Lovely', reply.id, top.id)
  for (const connection of ['drop', 'lose'] as const) {
    app.service.setFaults({connection, operations: ['CreateElementComment']})
    await expect(answer()).rejects.toHaveProperty('message')
    app.service.setFaults({})
    await answer()
  }
  const {nextCursor} = await comments.listReplies(top.id)
  const {items} = await comments.listReplies(top.id, nextCursor)
  expect(items.map(({body}) => body)).toEqual(['Lovely', 'Lovely'])
})

it('changes a password once, though the answer got lost', async () => {
  const {service, repositories, signIn} = await openServiceApp()
  await signIn()
  service.setFaults({connection: 'lose', operations: ['ChangePassword']})
  const change = {password: 'a long secret', newPassword: 'a new secret'}
  expect(await repositories.account.updatePassword(change)).toEqual({didSave: true})
  for (const newPassword of ['another secret', 'a wrong secret']) {
    const wrong = {password: 'a wrong secret', newPassword}
    expect(await repositories.account.updatePassword(wrong)).toMatchObject({didSave: false})
  }
})

it.each(['a new secret', 'a third secret'])(
  'changes a password to "%s" after nothing was heard of "a new secret"',
  async newPassword => {
    const {service, repositories, signIn} = await openServiceApp()
    const {account, auth} = repositories
    await signIn()
    const password = 'a long secret'
    service.setFaults({connection: 'lose', operations: ['ChangePassword', 'Login']})
    const first = await account.updatePassword({password, newPassword: 'a new secret'})
    expect(first).toMatchObject({didSave: false})

    service.setFaults({})
    expect(await account.updatePassword({password, newPassword})).toEqual({didSave: true})
    expect(await auth.login({identifier: 'wren', password: newPassword})).toEqual({ok: true})
  },
)

it('finishes a sign-up whose account, password and user name were made without an answer', async () => {
  const {service, repositories} = await openServiceApp()
  const {auth} = repositories
  const email = 'nia@mail.test'
  const form = {email, password: '', fullName: 'Nia', age: '30', gender: null, username: 'nia'}
  const lose = (operation: string) =>
    service.setFaults({connection: 'lose', operations: [operation]})

  lose('Register')
  expect(await auth.createIncompleteSignupSession(email, 'first secret')).toMatchObject({ok: false})
  service.setFaults({})
  expect(await auth.resolveEmailPath(email)).toEqual({isValid: true, isReturningUser: false})
  lose('ChangePassword')
  expect(await auth.createIncompleteSignupSession(email, 'second secret')).toEqual({ok: true})

  lose('Onboard')
  expect(await auth.submitSignup(form)).toMatchObject({ok: false})
  service.setFaults({})
  expect(await auth.submitSignup(form)).toEqual({ok: true})
  expect(await auth.login({identifier: email, password: 'second secret'})).toEqual({ok: true})
})

it.each(['first', 'third'])(
  'signs up with the %s password after nothing was heard of the second',
  async password => {
    const {service, repositories} = await openServiceApp()
    const {auth} = repositories
    const email = 'nia@mail.test'
    const signUp = (secret: string) => auth.createIncompleteSignupSession(email, `${secret} secret`)
    await signUp('first')
    service.setFaults({connection: 'lose', operations: ['ChangePassword', 'Login']})
    expect(await signUp('second')).toMatchObject({ok: false})

    service.setFaults({})
    expect(await signUp(password)).toEqual({ok: true})
    expect(await auth.login({identifier: email, password: `${password} secret`})).toEqual({
      ok: true,
    })
  },
)

it('signs up with the third password, though the change to the second came late', async () => {
  const {service, repositories} = await openServiceApp()
  const {auth} = repositories
  const email = 'nia@mail.test'
  const signUp = (password: string) => auth.createIncompleteSignupSession(email, password)
  await signUp('a long secret')
  service.setFaults({connection: 'drop', operations: ['ChangePassword']})
  expect(await signUp('second secret')).toMatchObject({ok: false})
  expect(await signUp('third secret')).toMatchObject({ok: false})

  service.setFaults({})
  const late = openApp(service.url)
  await late.signIn(email)
  const change = {password: 'a long secret', newPassword: 'second secret'}
  expect(await late.repositories.account.updatePassword(change)).toEqual({didSave: true})
  expect(await signUp('third secret')).toEqual({ok: true})
  expect(await auth.login({identifier: email, password: 'third secret'})).toEqual({ok: true})
})

it.each([
  ['gets lost', {connection: 'lose'}],
  ['never comes', {connection: 'drop'}],
  ['is a gateway’s', {status: 502}],
] as const)('keeps a session, or a sign-up, when the answer to a refresh %s', async (_, fault) => {
  const {service, repositories, signIn, useSessionStore} = await openServiceApp()
  const {auth, feed} = repositories
  await auth.createIncompleteSignupSession('nia@mail.test', 'a long secret')

  for (const ask of [() => auth.saveOnboardingAge(30), () => feed.getMe()]) {
    service.sessions.expireAccess()
    service.setFaults({...fault, operations: ['RefreshAccessToken']})
    await expect(ask()).rejects.toHaveProperty('message')
    service.setFaults({})
    expect(await ask()).toBeTruthy()
    await signIn()
  }
  expect(useSessionStore.getState().status).toBe('signedIn')
})
