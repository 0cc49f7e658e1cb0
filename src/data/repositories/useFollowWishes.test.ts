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

it('draws lists again for the answer to a follow only if one of them was read meanwhile', async () => {
  let answer = Promise.withResolvers<void>()
  const draw = jest.fn(() => useFollowWishes(() => answer.promise))
  const {result} = renderHook(draw)
  const follow = (id: string) => act(() => void result.current.toggle({id, isFollowed: false}))
  follow('olive')
  draw.mockClear()
  await act(async () => answer.resolve())
  expect(draw).not.toHaveBeenCalled()

  answer = Promise.withResolvers()
  follow('tomas')
  const later = renderHook(() => useFollowWishes())
  const isFollowed = () =>
    later.result.current.withWish({id: 'tomas', isFollowed: false}).isFollowed
  expect(isFollowed()).toBe(false)
  await act(async () => answer.resolve())
  expect(isFollowed()).toBe(true)
})
