import {service} from '@/data/repositories/testing/service'
import {act, renderHook} from '@testing-library/react'
import {AppState} from 'react-native'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {useTrackElementView} from './useTrackElementView'

let tellAppState: (state: 'active' | 'background') => void

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    tellAppState = listener
    return {remove() {}}
  })
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
})
afterEach(() => jest.useRealTimers())

it('tells how long each element was looked at, without the time in other apps', async () => {
  const told: string[] = []
  const success = {element: {__typename: 'ElementMutationGroup'}}
  service.answers({
    ViewElement({input}) {
      told.push(`sees ${input.elementIds}`)
      return success
    },
    RecordElementEvent({input}) {
      told.push(`saw ${input.elementId} for ${input.viewTime} ms`)
      return success
    },
  })
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  const viewedFrom = {source: 'FOR_YOU', slateId: null, contextId: null} as const

  const {rerender, unmount} = renderHook(id => useTrackElementView(id, {...viewedFrom}), {
    initialProps: 'lamp',
  })
  await pass(300)
  tellAppState('background')
  await pass(60_000)
  tellAppState('active')
  await pass(200)
  rerender('chair')
  await pass(100)
  unmount()
  await pass(0)

  expect(told).toEqual([
    'sees lamp',
    'saw lamp for 300 ms',
    'saw lamp for 200 ms',
    'sees chair',
    'saw chair for 100 ms',
  ])
})
