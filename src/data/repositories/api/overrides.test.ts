import {service} from '../testing/service'

type Operation = (...values: unknown[]) => Promise<unknown>

const send = {conversationId: 'a', body: 'Hello', clientId: '1', imageUri: 'blob:1'}
const fields = {name: 'Film', description: null, rules: null}
const OWN_ARGUMENTS: Record<string, unknown[]> = {
  sendMessage: [send],
  create: [fields],
  update: ['a', fields],
  setCover: ['a', 'blob:1'],
}
const WITHOUT_REQUEST = ['constructor', 'subscribe', 'reconnect']

it.each(['chat', 'communities'] as const)(
  'asks the service for everything about %s, though all else is made up',
  async domain => {
    jest.resetModules()
    process.env.EXPO_PUBLIC_DATA_SOURCE = 'mock'
    process.env.EXPO_PUBLIC_DATA_SOURCE_OVERRIDES = `${domain}:api`
    const {tokenStore} = jest.requireActual<typeof import('@/data/client/auth/tokenStore')>(
      '@/data/client/auth/tokenStore',
    )
    tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
    const {repositories} = jest.requireActual<typeof import('../repositories')>('../repositories')
    service.serves('blob:1', async () => new Response('a picture'))

    const repository = repositories[domain]
    const names = Object.getOwnPropertyNames(Object.getPrototypeOf(repository))
    for (const name of names.filter(name => !WITHOUT_REQUEST.includes(name))) {
      service.reset()
      service.serves('blob:1', async () => new Response('a picture'))
      const operation = repository[name as keyof typeof repository] as unknown as Operation
      await operation.apply(repository, OWN_ARGUMENTS[name] ?? ['a', 'b', true]).catch(() => {})
      expect([name, service.sent()]).toEqual([name, [expect.any(String)]])
    }
  },
)
