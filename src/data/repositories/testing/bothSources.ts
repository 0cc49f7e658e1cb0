import type {RepositorySet} from '../contracts/RepositorySet'

/** Time passes in leaps here; no request may run out of it. */
const AGES_MS = 2_000_000_000
const ME = {id: 'u-me', username: 'wren', fullName: 'Wren', avatar: null, hasVerifiedProfile: false}

function startApp(settings: Record<string, string>) {
  jest.resetModules()
  for (const [name, value] of Object.entries(settings)) process.env[`EXPO_PUBLIC_${name}`] = value
  const {repositories} = jest.requireActual<typeof import('../repositories')>('../repositories')
  const {useSessionStore} =
    jest.requireActual<typeof import('../session/sessionStore')>('../session/sessionStore')
  useSessionStore.getState().signIn(ME)
  return repositories
}

/** One app with the mock backend, and one that asks a real service about the same world. */
export async function openBothSources() {
  const fromMock = startApp({DATA_SOURCE: 'mock'})
  const {startService} = jest.requireActual<
    typeof import('../../../../tools/service/startService')
  >('../../../../tools/service/startService')
  const service = await startService({sharesAssets: true, tokenLifeMs: AGES_MS})

  const fromService: RepositorySet = startApp({
    DATA_SOURCE: 'api',
    API_URLS: service.url,
    API_TIMEOUT_MS: `${AGES_MS}`,
  })
  const {tokenStore} = jest.requireActual<typeof import('@/data/client/auth/tokenStore')>(
    '@/data/client/auth/tokenStore',
  )
  tokenStore.set(service.sessions.issue())
  return {fromMock, fromService, service}
}
