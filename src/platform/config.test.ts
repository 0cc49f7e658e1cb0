import {parseDataSourceOverrides} from './config'

function configWith(settings: Record<string, string>) {
  jest.resetModules()
  const names = Object.keys(process.env).filter(name => name.startsWith('EXPO_PUBLIC_'))
  for (const name of names) delete process.env[name]
  for (const [name, value] of Object.entries(settings)) process.env[`EXPO_PUBLIC_${name}`] = value
  return jest.requireActual<typeof import('./config')>('./config')
}

it('reads the source of each domain, the last word counting', () => {
  const text = 'feed:mock, chat : api,search:MOCK,:api,bogus,feed:api:x'
  expect({...parseDataSourceOverrides(text)}).toEqual({feed: 'api', chat: 'api'})
})

it('mixes the service and the mock backend by domain', () => {
  const {USES_API, USES_MOCK, dataSourceFor, API_URLS, API_URL} = configWith({
    DATA_SOURCE: 'Api',
    DATA_SOURCE_OVERRIDES: 'feed:api',
    API_URLS: ' https://a.example/graphql, ,https://b.example/graphql ',
  })
  expect({USES_API, USES_MOCK}).toEqual({USES_API: true, USES_MOCK: true})
  expect(['feed', 'chat', 'constructor'].map(dataSourceFor)).toEqual(['api', 'mock', 'mock'])
  expect(API_URLS).toEqual(['https://a.example/graphql', 'https://b.example/graphql'])
  expect(API_URL).toBe(API_URLS[0])
})

it('does not start without an address for what the service answers', () => {
  expect(() => configWith({DATA_SOURCE: 'api'})).toThrow('EXPO_PUBLIC_API_URLS')
  expect(configWith({DATA_SOURCE: 'mock'}).API_URL).toBeUndefined()
})

it.each([
  ['', 15_000],
  ['soon', 15_000],
  ['0', 15_000],
  ['Infinity', 15_000],
  ['2500', 2_500],
])('waits for an answer: "%s" means %i ms', (text, timeoutMs) => {
  expect(configWith({API_TIMEOUT_MS: text}).API_TIMEOUT_MS).toBe(timeoutMs)
})

it.each([
  ['https://My.Site.example/ ', 'https://my.site.example'],
  ['', 'https://tavik.example'],
])('takes "%s" for the web site %s', (text, origin) => {
  expect(configWith({WEBSITE_ORIGIN: text}).WEBSITE_ORIGIN).toBe(origin)
})
