/** @jest-environment node */
import {loadClient} from '../testing/loadClient'
import {sendJson, startServer, stopServers} from '../testing/startServer'

let mockLeaveApp = () => {}
jest.mock('@/platform/device', () => ({
  onAppStateChange(listener: (isActive: boolean) => void) {
    mockLeaveApp = () => listener(false)
  },
}))

beforeEach(() => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'performance']})
})
afterEach(() => {
  jest.useRealTimers()
  stopServers()
})

const HELD = {accessToken: 'old', refreshToken: 'refresh-old'}
const NEW = {accessToken: 'new', refreshToken: 'refresh-new'}
const NONE = {accessToken: null, refreshToken: null}
const PAGE = '<h1>Welcome</h1>'
const granted = (tokens: object) => ({data: {auth: {refreshAccessToken: tokens}}})

it.each([
  ['new tokens', 200, granted(NEW), NEW],
  ['half a pair', 200, granted({...NEW, refreshToken: ''}), NONE],
  ['something else', 200, 'no tokens', NONE],
  ['errors', 404, {errors: [{message: 'Revoked'}]}, NONE],
  ['a refusal', 401, {}, NONE],
  ['a refusal without reasons', 403, undefined, NONE],
  ['a refusal in HTML', 401, PAGE, NONE],
  ['the login page of a Wi-Fi', 200, PAGE, HELD],
  ['the page of a firewall', 403, PAGE, HELD],
  ['trouble of its own', 500, {errors: [{message: 'Revoked'}]}, HELD],
  ['such trouble, told with success', 200, {errors: [{extensions: {code: 'INTERNAL'}}]}, HELD],
  ['a plea for patience', 429, {}, HELD],
])('when a refresh is answered with %s', async (_, status, body, expected) => {
  const server = await startServer((_request, response) => {
    if (body === PAGE) response.writeHead(status, {'Content-Type': 'text/html'}).end(PAGE)
    else sendJson(response, body, status)
  })
  const {refreshTokens, tokenStore, setAuthFailureHandler} = loadClient({urls: [server.url]})
  const onFailure = jest.fn()
  setAuthFailureHandler(onFailure)

  const outcomes = await Promise.all([refreshTokens(), refreshTokens()])
  expect(outcomes).toEqual([expected === NEW, expected === NEW])
  expect(tokenStore.get()).toEqual(expected)
  expect(onFailure).toHaveBeenCalledTimes(expected === NONE ? 1 : 0)
  expect(server.requests).toHaveLength(1)
})

it('asks again soon, and again, until the service answers, as the token may be used up', async () => {
  const server = await startServer((_request, response) => {
    if (server.requests.length === 2) response.destroy()
    else if (server.requests.length < 4) sendJson(response, {}, 502)
    else sendJson(response, granted(NEW))
  })
  const {refreshTokens, tokenStore} = loadClient({urls: [server.url]})
  const {onServiceReturn} = jest.requireActual<
    typeof import('@/platform/connection/serviceReturn')
  >('@/platform/connection/serviceReturn')
  const onReturn = jest.fn()
  onServiceReturn(onReturn)
  expect(await refreshTokens()).toBe(false)
  expect(tokenStore.get()).toEqual(HELD)

  // Slowly, or the requests would time out.
  while (tokenStore.get().accessToken !== 'new') {
    jest.advanceTimersByTime(5)
    await new Promise(setImmediate)
  }
  expect(server.requests).toHaveLength(4)
  expect(onReturn).toHaveBeenCalledTimes(1)
})

it('asks again at once when the user leaves the app, whose timers rest then', async () => {
  const server = await startServer((_request, response) => {
    if (server.requests.length === 1) response.destroy()
    else sendJson(response, granted(NEW))
  })
  const {refreshTokens, tokenStore} = loadClient({urls: [server.url]})
  expect(await refreshTokens()).toBe(false)

  const renewal = new Promise(resolve => void tokenStore.subscribe(resolve))
  mockLeaveApp()
  expect(await renewal).toBe('new')
})

it.each([
  ['has the successor of the token', true, NEW],
  ['is that of somebody else', false, NONE],
])('looks at the session of another tab, which %s', async (_, isSameUser, expected) => {
  const server = await startServer((_request, response) => sendJson(response, {}, 401))
  const stored = {'vellix.accessToken': 'new', 'vellix.refreshToken': 'refresh-new'}
  const {refreshTokens, tokenStore, setStoredSessionCheck} = loadClient({
    urls: [server.url],
    stored,
  })
  setStoredSessionCheck(() => isSameUser)

  expect(await refreshTokens()).toBe(isSameUser)
  expect(tokenStore.get()).toEqual(expected)
})

it.each([
  ['signed out', NONE],
  ['signed in as somebody else', {accessToken: 'next', refreshToken: 'refresh-next'}],
])('leaves a user alone who %s during the refresh', async (_, tokens) => {
  for (const [status, body] of [
    [200, granted(NEW)],
    [401, {}],
  ] as const) {
    const server = await startServer((_request, response) => {
      tokenStore.set(tokens)
      sendJson(response, body, status)
    })
    const {refreshTokens, tokenStore, setAuthFailureHandler} = loadClient({urls: [server.url]})
    const onFailure = jest.fn()
    setAuthFailureHandler(onFailure)

    expect(await refreshTokens()).toBe(false)
    expect(tokenStore.get()).toEqual(tokens)
    expect(onFailure).not.toHaveBeenCalled()
  }
})

it('ends the session without a request when there is nothing to refresh with', async () => {
  const {refreshTokens, tokenStore, setAuthFailureHandler} = loadClient({
    urls: ['http://127.0.0.1:1'],
  })
  const onFailure = jest.fn()
  setAuthFailureHandler(onFailure)
  tokenStore.set({accessToken: 'old', refreshToken: null})

  expect(await refreshTokens()).toBe(false)
  expect(onFailure).toHaveBeenCalledTimes(1)
})
