import {act, renderHook} from '@testing-library/react'
import {setOnline} from '@/platform/testing/setOnline'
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
