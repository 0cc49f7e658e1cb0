import {service} from '@/data/repositories/testing/service'
import {act, renderHook} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {markElementSaved, readElementDetails, useElementDetails} from './elementDetails'

it('keeps an element saved, though an older answer says that it is not', async () => {
  let isSaved = false
  let tellAsked = () => {}
  const element = {__typename: 'MediaElementTile', id: 'lamp'}
  service.answers({
    ElementDetailsById: {elementView: {__typename: 'MultiMediaElementView', element}},
    ElementSavedState() {
      tellAsked()
      return {areSavedToLibrary: [isSaved]}
    },
    ElementGroupMembers: {elementView: null},
  })
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
  const shown: unknown[] = []
  renderHook(() => shown.push(useElementDetails('lamp')?.saved))

  await act(() => readElementDetails('lamp'))
  expect(shown.at(-1)).toBe(false)
  await act(async () => {
    const isAsked = new Promise<void>(resolve => {
      tellAsked = resolve
    })
    const reading = readElementDetails('lamp')
    await isAsked
    isSaved = true
    markElementSaved('lamp', true)
    await reading
  })
  expect(shown.slice(shown.indexOf(true))).toEqual([true])
})
