const saved = new Map<string, string>()
let failures = 0

const secureStore = {
  async getItemAsync(key: string) {
    await open()
    return saved.get(key) ?? null
  },
  /** Slower than a deletion. */
  async setItemAsync(key: string, value: string) {
    await open(20)
    saved.set(key, value)
  },
  async deleteItemAsync(key: string) {
    await open()
    saved.delete(key)
  },
}

async function open(milliseconds = 5) {
  await new Promise(resolve => setTimeout(resolve, milliseconds))
  if (failures-- > 0) throw new Error('the key store is locked')
}
const pair = (name: string) => ({accessToken: name, refreshToken: `refresh-${name}`})

function openTokenStore() {
  jest.resetModules()
  jest.doMock('@/platform/secureStore', () => secureStore)
  return jest.requireActual<typeof import('./tokenStore')>('./tokenStore').tokenStore
}

afterEach(() => jest.useRealTimers())

beforeEach(() => {
  failures = 0
  saved.clear()
  saved.set('vellix.accessToken', 'stored')
  saved.set('vellix.refreshToken', 'refresh-stored')
})

it('stays signed in when the key store fails at first', async () => {
  failures = 2
  const tokens = openTokenStore()
  await tokens.whenReady()
  expect(tokens.get()).toEqual(pair('stored'))
})

it.each([
  ['keeps the new tokens', pair('new'), ['new', 'refresh-new']],
  ['forgets the old ones', {accessToken: null, refreshToken: null}, []],
])('%s when the key store fails at first', async (_, next, expected) => {
  jest.useFakeTimers()
  failures = 2
  openTokenStore().set(next)
  await jest.advanceTimersByTimeAsync(1000)
  expect([...saved.values()]).toEqual(expected)
})

it('believes whoever signs in or out while it is still reading', async () => {
  const tokens = openTokenStore()
  const ready = tokens.hydrate()
  tokens.clear()
  await ready
  expect(tokens.get()).toEqual({accessToken: null, refreshToken: null})
})

it('leaves nothing behind after a sign-out, however slow the writes', async () => {
  jest.useFakeTimers()
  const tokens = openTokenStore()
  const heard: unknown[] = []
  tokens.subscribe(token => heard.push(token))
  tokens.set(pair('new'))
  tokens.clear()
  await jest.advanceTimersByTimeAsync(1000)
  expect([...saved.keys()]).toEqual([])
  expect(heard).toEqual(['new', null])
})
