import {act, renderHook} from '@testing-library/react'
import {setOnline} from '@/platform/testing/setOnline'
import {useSessionStore} from './session/sessionStore'
import {useFollowWishes} from './useFollowWishes'

it.each([
  ['at once', false],
  ['as soon as the network is back', true],
])('shows %s who is followed though the answer got lost', async (when, isOffline) => {
  const ines = {id: when, isFollowed: false}
  const read = jest.fn(async () => ({...ines, isFollowed: true}))
  const loseAnswer = () => Promise.reject(new Error('cut off'))
  const {result} = renderHook(() => useFollowWishes(loseAnswer, read))
  const isFollowed = () => result.current.withWish(ines).isFollowed

  if (isOffline) read.mockRejectedValueOnce(new Error('offline'))
  setOnline(!isOffline)
  await act(async () => {
    await result.current.toggle(ines)
  })
  expect(isFollowed()).toBe(!isOffline)
  await act(async () => setOnline(true))
  expect(isFollowed()).toBe(true)
})

it('follows nobody in the name of whoever signs in next', async () => {
  const ines = {id: 'ines', isFollowed: false}
  const setFollowing = jest.fn(async () => useSessionStore.getState().signOut())
  const {result, unmount} = renderHook(() => useFollowWishes(setFollowing))
  const {change} = result.current
  unmount()

  const changes = [true, false, true].map(follow => change(ines, follow))
  expect(await Promise.all(changes)).toEqual(['saved', 'dropped', 'dropped'])
  expect(setFollowing).toHaveBeenCalledTimes(1)
})
