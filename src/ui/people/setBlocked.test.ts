import {act, renderHook, waitFor} from '@testing-library/react'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {setBlocked} from './setBlocked'
import {useFollowPeople} from './useFollowPeople'

it('no longer lists as followed whom the user has blocked', async () => {
  useSessionStore.getState().signIn(aUser('ada'))
  const onSaved = jest.fn()
  const {result} = renderHook(() => useFollowPeople(onSaved))
  const ines = {id: 'u-2', isFollowed: false}
  const isFollowed = () => result.current.withWish(ines).isFollowed
  act(() => result.current.onToggleFollow(ines))
  await waitFor(() => expect(onSaved).toHaveBeenCalledWith(true))

  await act(() => setBlocked(ines.id, true))
  await waitFor(() => expect(isFollowed()).toBe(false))
})
