import {renderHook} from '@testing-library/react'
import {tiles} from '@/data/repositories/testing/aTile'
import {useViewerPagination} from './useViewerPagination'

it.each([
  [
    'five elements before the end',
    [
      [24, 18],
      [24, 19],
    ],
    1,
  ],
  [
    'once while the user looks around there',
    [
      [24, 19],
      [24, 21],
      [24, 20],
      [24, 21],
    ],
    2,
  ],
  [
    'again when the user goes on without new elements',
    [
      [24, 19],
      [24, 20],
    ],
    2,
  ],
  [
    'again near the end of what came',
    [
      [24, 19],
      [48, 19],
      [48, 43],
    ],
    2,
  ],
])('asks the list for more %s', (_, visits, times) => {
  const loadMore = jest.fn()
  const viewerAt = ([length = 0, currentIndex = 0]: number[]) => {
    return {
      elements: tiles(length),
      currentIndex,
      firstPlace: 0,
      loadMore,
      hasMore: true,
      interactionContextId: null,
    }
  }
  const {rerender} = renderHook(useViewerPagination, {initialProps: viewerAt(visits[0] ?? [])})
  for (const visit of visits) rerender(viewerAt(visit))
  expect(loadMore).toHaveBeenCalledTimes(times)
})
