import {act, renderHook} from '@testing-library/react'
import {toPinned} from '@/data/repositories/pinned-communities/catalog'
import {repositories} from '@/data/repositories/repositories'
import {aCommunity} from '@/data/repositories/testing/aCommunity'
import {useFoundCommunities} from './useFoundCommunities'

const known = ['Film', 'Film swaps', 'Tents'].map(name => toPinned(aCommunity(name)))

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

it('shows those known at once, then what the service finds for the last keyword only', async () => {
  const answers = new Map<string, (ids: string[]) => void>()
  jest
    .spyOn(repositories.communities, 'listCommunities')
    .mockImplementation(
      keyword =>
        new Promise(resolve =>
          answers.set(keyword ?? '', ids => resolve(ids.map(id => aCommunity(id)))),
        ),
    )
  const {result, rerender} = renderHook(keyword => useFoundCommunities(keyword, known), {
    initialProps: 'f',
  })
  const names = () => result.current.map(({name}) => name)
  const type = async (keyword: string) => {
    rerender(keyword)
    await act(() => jest.advanceTimersByTimeAsync(250))
  }
  expect(names()).toEqual(['Film', 'Film swaps'])

  rerender('fi')
  await type('film')
  expect([...answers.keys()]).toEqual(['film'])
  await type('film s')
  await act(async () => answers.get('film')?.(['Film club']))
  expect(names()).toEqual(['Film swaps'])
  await act(async () => answers.get('film s')?.([]))
  expect(names()).toEqual([])
})
