// The first one to load the client also compiles it.
jest.setTimeout(30_000)

type Settings = {
  urls: string[]
  timeoutMs?: number
  mediaOrigins?: string[]
  /** What the secure store holds, by its keys. */
  stored?: Record<string, string>
}

/** The client as a build with these settings has it, signed in with the token "old". */
export function loadClient({urls, timeoutMs = 2_000, mediaOrigins = [], stored = {}}: Settings) {
  jest.resetModules()
  process.env.EXPO_PUBLIC_DATA_SOURCE = 'api'
  process.env.EXPO_PUBLIC_API_URLS = urls.join(',')
  process.env.EXPO_PUBLIC_API_TIMEOUT_MS = `${timeoutMs}`
  process.env.EXPO_PUBLIC_MEDIA_ORIGINS = mediaOrigins.join(',')
  jest.doMock('@/platform/secureStore', () => ({
    getItemAsync: async (key: string) => stored[key] ?? null,
    setItemAsync: async () => {},
    deleteItemAsync: async () => {},
  }))

  const {tokenStore} = jest.requireActual<typeof import('../auth/tokenStore')>('../auth/tokenStore')
  const {refreshTokens, setAuthFailureHandler, setStoredSessionCheck} =
    jest.requireActual<typeof import('../auth/refreshTokens')>('../auth/refreshTokens')
  const {gql} = jest.requireActual<typeof import('../requests')>('../requests')
  const {clearGraphQLCache, refreshGraphQLAuth} =
    jest.requireActual<typeof import('../graphqlClient')>('../graphqlClient')
  tokenStore.set({accessToken: 'old', refreshToken: 'refresh-old'})
  const refreshing = {refreshTokens, setAuthFailureHandler, setStoredSessionCheck}
  return {gql, tokenStore, ...refreshing, clearGraphQLCache, refreshGraphQLAuth}
}
