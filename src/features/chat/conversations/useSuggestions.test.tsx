import {act, renderHook, waitFor} from '@testing-library/react'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {getGraphQLClient} from '@/data/client/graphqlClient'
import type {FollowSuggestion} from '@/data/repositories/records/activity'
import {repositories} from '@/data/repositories/repositories'
import {confirmFollow} from '@/data/repositories/useFollowWishes'
import {setOnline} from '@/platform/testing/setOnline'
import {useSuggestions} from './useSuggestions'

const aSuggestion = (username: string): FollowSuggestion => ({
  id: username,
  kind: 'suggestion',
  userId: username,
  username,
  avatar: null,
  isVerified: false,
  isFollowed: false,
  fullName: null,
  description: {key: 'activity.suggestions'},
  action: 'follow',
  pressTarget: 'user',
})

const wrapper = ({children}: {children: ReactNode}) => (
  <Provider value={getGraphQLClient()}>{children}</Provider>
)

it('suggests people once the network is back, and again whom the service does not dismiss', async () => {
  const {activity} = repositories
  const people = ['ann', 'bo', 'cleo'].map(aSuggestion)
  const read = jest.spyOn(activity, 'getFollowSuggestions')
  read.mockRejectedValueOnce(new Error('offline')).mockResolvedValue(people)
  const {result} = renderHook(useSuggestions, {initialProps: 0, wrapper})
  const names = () => result.current.suggestions?.map(({username}) => username)
  await waitFor(() => expect(names()).toEqual([]))

  await act(async () => setOnline(false))
  await act(async () => setOnline(true))
  expect(names()).toEqual(['ann', 'bo', 'cleo'])

  const refusal = Promise.withResolvers<never>()
  jest.spyOn(activity, 'dismissSuggestion').mockReturnValue(refusal.promise)
  act(() => void result.current.dismiss(people[1]!))
  expect(names()).toEqual(['ann', 'cleo'])
  await act(async () => refusal.reject(new Error('busy')))
  expect(names()).toEqual(['ann', 'bo', 'cleo'])
})

it('shows whom one has followed on another phone after a look at their profile here', async () => {
  confirmFollow({id: 'ann', isFollowed: false})
  const ann = {...aSuggestion('ann'), isFollowed: true}
  jest.spyOn(repositories.activity, 'getFollowSuggestions').mockResolvedValue([ann])
  const {result} = renderHook(useSuggestions, {initialProps: 0, wrapper})
  await waitFor(() => expect(result.current.suggestions).toEqual([ann]))
  expect(result.current.isFollowed(ann)).toBe(true)
})
