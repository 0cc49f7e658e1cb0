import {service} from '@/data/repositories/testing/service'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {KeyboardProvider} from 'react-native-keyboard-controller'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {tokenStore} from '@/data/client/auth/tokenStore'
import '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {UserPicker} from './UserPicker'

it('lists who was picked before, also if the user follows nobody', async () => {
  await i18n.changeLanguage('en')
  service.answers({GetFollowing: {userFollows: {data: [], meta: {count: 0}}}})
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  act(() => useSessionStore.getState().signIn(aUser('cleo')))
  const onDone = jest.fn()
  render(
    <SafeAreaProvider>
      <KeyboardProvider>
        <UserPicker
          visible
          multiple
          title="Who"
          initial={['ann', 'bea'].map(id => ({id, username: id, name: ''}))}
          onDone={onDone}
          onClose={() => {}}
        />
      </KeyboardProvider>
    </SafeAreaProvider>,
  )
  fireEvent.click(await screen.findByRole('checkbox', {name: 'ann, @ann'}))
  fireEvent.click(screen.getByRole('button', {name: 'Done (1)'}))

  expect(onDone).toHaveBeenCalledWith([{id: 'bea', username: 'bea', name: ''}])
  expect(screen.getAllByRole('checkbox')).toHaveLength(2)
})
