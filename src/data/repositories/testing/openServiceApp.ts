import {loadClient} from '@/data/client/testing/loadClient'

type StartService = typeof import('../../../../tools/service/startService').startService

/** An app, and a service with a mock world of its own, as if it ran elsewhere. */
export async function openServiceApp() {
  jest.resetModules()
  process.env.EXPO_PUBLIC_DATA_SOURCE = 'mock'
  const {startService} = jest.requireActual<{startService: StartService}>(
    '../../../../tools/service/startService',
  )
  const service = await startService()
  stopLast = service.stop

  return {service, ...openApp(service.url)}
}

/** Another phone, with modules of its own. */
export function openApp(url: string) {
  const client = loadClient({urls: [url]})
  client.tokenStore.clear()
  const {repositories} = jest.requireActual<typeof import('../repositories')>('../repositories')
  const {useSessionStore} =
    jest.requireActual<typeof import('../session/sessionStore')>('../session/sessionStore')
  const signIn = async (identifier = 'wren') => {
    await repositories.auth.login({identifier, password: 'a long secret'})
    useSessionStore.getState().signIn(await repositories.feed.getMe())
  }
  return {...client, repositories, useSessionStore, signIn}
}

let stopLast = () => {}
afterEach(() => stopLast())
