// Everything that is fixed when the app is built. The bundler puts each value in by its full name,
// so none of them can be read through a variable key.

export type DataSource = 'api' | 'mock'

const APP_ENVIRONMENTS = ['development', 'staging', 'production'] as const
const MOCK_SCENARIOS = ['default', 'newAccount', 'error', 'empty', 'slow'] as const
export type MockScenario = (typeof MOCK_SCENARIOS)[number]

export const APP_ENV = oneOf(APP_ENVIRONMENTS, process.env.EXPO_PUBLIC_APP_ENV) ?? 'production'
export const IS_PRODUCTION = APP_ENV === 'production'

export const DATA_SOURCE: DataSource =
  process.env.EXPO_PUBLIC_DATA_SOURCE === 'api' ? 'api' : 'mock'
const DATA_SOURCE_OVERRIDES = parseDataSourceOverrides(
  process.env.EXPO_PUBLIC_DATA_SOURCE_OVERRIDES,
)
const sourcesInUse = [DATA_SOURCE, ...Object.values(DATA_SOURCE_OVERRIDES)]
export const USES_API = sourcesInUse.includes('api')
export const USES_MOCK = sourcesInUse.includes('mock')

export const MOCK_SCENARIO: MockScenario =
  oneOf(MOCK_SCENARIOS, process.env.EXPO_PUBLIC_MOCK_SCENARIO) ?? 'default'
export const MOCK_NEW_ACCOUNT =
  MOCK_SCENARIO === 'newAccount' || process.env.EXPO_PUBLIC_MOCK_NEW_ACCOUNT === 'true'
/** Fills the mock user's first cluster and profile with thousands, to measure lists and the canvas. */
export const MOCK_ELEMENT_COUNT = parseMilliseconds(process.env.EXPO_PUBLIC_MOCK_ELEMENTS)
/** Feature flags of the mock backend, as JSON: {"flag": true}. */
export const MOCK_FLAG_OVERRIDES = parseRecord(process.env.EXPO_PUBLIC_MOCK_FLAG_OVERRIDES)

export const API_TIMEOUT_MS = parseMilliseconds(process.env.EXPO_PUBLIC_API_TIMEOUT_MS) ?? 15_000
/** In the order of preference. */
export const API_URLS = parseList(process.env.EXPO_PUBLIC_API_URLS)
export const API_URL: string | undefined = API_URLS[0]
export const MEDIA_ORIGINS = parseList(process.env.EXPO_PUBLIC_MEDIA_ORIGINS)
/** Origins treated as unreachable, to rehearse fail-over. */
export const ENDPOINT_BLOCK = parseList(process.env.EXPO_PUBLIC_ENDPOINT_BLOCK)

export const WEBSITE_ORIGIN =
  parseOrigin(process.env.EXPO_PUBLIC_WEBSITE_ORIGIN) || 'https://tavik.example'
export const STORE_ORIGIN =
  parseOrigin(process.env.EXPO_PUBLIC_STORE_ORIGIN) || 'https://store.example'

/** Writes to the console how long each operation took; never in production. */
export const LOGS_TIMING = !IS_PRODUCTION && process.env.EXPO_PUBLIC_LOG_TIMING === 'true'

if (USES_API && !API_URL) {
  throw new Error(
    'EXPO_PUBLIC_DATA_SOURCE 或 EXPO_PUBLIC_DATA_SOURCE_OVERRIDES 让某个数据域使用线上服务时，必须设置 EXPO_PUBLIC_API_URLS：' +
      'API 地址不再有默认值。修改后请清除打包器缓存并重新启动（npx expo start --clear）。',
  )
}

export function dataSourceFor(domain: string): DataSource {
  return DATA_SOURCE_OVERRIDES[domain] ?? DATA_SOURCE
}

/** Reads "feed:mock, chat:api"; what names no known source is left out. */
export function parseDataSourceOverrides(text: string | undefined): Record<string, DataSource> {
  const overrides: Record<string, DataSource> = Object.create(null)
  for (const piece of parseList(text)) {
    const [domain, source] = piece.split(':').map(part => part.trim())
    if (domain && (source === 'mock' || source === 'api')) overrides[domain] = source
  }
  return overrides
}

function parseList(text: string | undefined): string[] {
  return (text ?? '')
    .split(',')
    .map(piece => piece.trim())
    .filter(Boolean)
}

/** Addresses are made by adding a path, and links compared in lower case. */
function parseOrigin(text = ''): string {
  return text.trim().replace(/\/+$/, '').toLowerCase()
}

/** Timers fire at once for whatever is no proper duration. */
function parseMilliseconds(text: string | undefined): number | undefined {
  const milliseconds = Number(text)
  return milliseconds > 0 && Number.isFinite(milliseconds) ? milliseconds : undefined
}

function parseRecord(text: string | undefined): Record<string, unknown> {
  try {
    const value: unknown = JSON.parse(text ?? '')
    return typeof value === 'object' && value ? {...value} : {}
  } catch {
    return {}
  }
}

function oneOf<const Choice extends string>(
  choices: readonly Choice[],
  text: string | undefined,
): Choice | undefined {
  return choices.find(choice => choice === text)
}
