import {act, renderHook} from '@testing-library/react'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {
  queueImpressions,
  useAcknowledgeForYouViewedOnDeparture,
  useImpressionTracking,
  useListImpressionTracking,
} from '.'

jest.mock('@/data/repositories/repositories', () => ({
  repositories: {
    element: {recordImpressions: jest.fn(async () => {})},
    feed: {acknowledgeForYouViewed: jest.fn(async () => {})},
  },
}))
const send = jest.mocked(repositories.element.recordImpressions)
const acknowledge = jest.mocked(repositories.feed.acknowledgeForYouViewed)

const records = (count: number) =>
  Array.from({length: count}, (_, index) => ({
    targetType: 'ELEMENT' as const,
    targetId: `element-${index}`,
    userInteractionSource: INTERACTION_SOURCE.ForYou,
  }))

const signIn = (id: string) => useSessionStore.getState().signIn(aUser(id))

const inView = (...ids: string[]) => ({
  viewableItems: ids.map(id => ({item: {id}, index: Number(id)})),
})

const sentSizes = () => send.mock.calls.map(([batch]) => batch.length)
const sentIds = () => send.mock.calls.flatMap(([batch]) => batch.map(({targetId}) => targetId))

beforeEach(() => {
  jest.useFakeTimers()
  signIn('ada')
})

afterEach(() => {
  jest.runOnlyPendingTimers()
  jest.clearAllMocks()
  jest.useRealTimers()
})

describe('the queue', () => {
  it('goes out with the fiftieth record', () => {
    queueImpressions(records(49))
    expect(sentSizes()).toEqual([])

    queueImpressions(records(1))
    expect(sentSizes()).toEqual([50])
  })

  it('goes out five seconds after its first record, whatever joins it meanwhile', () => {
    queueImpressions(records(1))
    jest.advanceTimersByTime(4_000)
    queueImpressions(records(2))
    jest.advanceTimersByTime(1_000)

    expect(sentSizes()).toEqual([3])
  })

  it('travels in requests of 200 records at most', () => {
    queueImpressions(records(450))

    expect(sentSizes()).toEqual([200, 200, 50])
  })

  it('tells nobody what the user before has seen', () => {
    queueImpressions(records(3))
    signIn('bob')
    jest.runOnlyPendingTimers()

    expect(sentSizes()).toEqual([])
  })
})

describe('a list', () => {
  const trackSearch = (enabled: boolean) => ({
    enabled,
    userInteractionSource: INTERACTION_SOURCE.Search,
  })

  it('records an element once for each time that it comes into view', () => {
    const {result} = renderHook(() => useListImpressionTracking(trackSearch(true)))

    for (const ids of [
      ['1', '2'],
      ['2', '3'],
      ['1', '3'],
    ])
      result.current(inView(...ids))
    jest.runOnlyPendingTimers()

    expect(sentIds()).toEqual(['1', '2', '3', '1'])
  })

  it('records nothing while it is hidden, and everything in view again afterwards', () => {
    const {result, rerender} = renderHook(
      enabled => useListImpressionTracking(trackSearch(enabled)),
      {
        initialProps: true,
      },
    )
    result.current(inView('1'))
    rerender(false)
    result.current(inView('1', '2'))
    rerender(true)
    result.current(inView('1', '2'))
    jest.runOnlyPendingTimers()

    expect(sentIds()).toEqual(['1', '1', '2'])
  })

  it('leaves out uploads under way, and marks what could be looked at', () => {
    const {result} = renderHook(() => useImpressionTracking<object>(trackSearch(true)))
    const [, viewed] = result.current

    viewed?.onViewableItemsChanged({
      viewableItems: [{item: {id: 'upload', uploadPlaceholder: {}}}, {item: {id: '7'}, index: 7}],
    })
    jest.runOnlyPendingTimers()

    expect(send.mock.calls[0]?.[0]).toEqual([
      {
        targetType: 'ELEMENT',
        targetId: '7',
        userInteractionSource: 'SEARCH',
        slateId: null,
        contextId: null,
        position: 7,
        viewable: true,
      },
    ])
  })
})

describe('the For You feed', () => {
  const open = () =>
    renderHook(({active, resetKey}) => useAcknowledgeForYouViewedOnDeparture(active, resetKey), {
      initialProps: {active: true, resetKey: 'first'},
    })
  const sent = () => acknowledge.mock.calls.map(([elementId]) => elementId)

  it('tells the furthest element once, and again only when the user has gone further', () => {
    const {result, unmount} = open()
    result.current(inView('39', '40'))
    jest.advanceTimersByTime(5_000)
    result.current(inView('3'))
    jest.advanceTimersByTime(5_000)
    expect(sent()).toEqual(['40'])

    result.current(inView('55'))
    unmount()
    expect(sent()).toEqual(['40', '55'])
  })

  it('starts counting anew when the feed does', () => {
    const {result, rerender} = open()
    result.current(inView('40'))
    rerender({active: true, resetKey: 'second'})
    result.current(inView('2'))
    jest.advanceTimersByTime(5_000)

    expect(sent()).toEqual(['40', '2'])
  })

  it('tries the same element again after a failure', async () => {
    acknowledge.mockRejectedValueOnce(new Error('offline'))
    const {result, rerender} = open()
    result.current(inView('40'))
    rerender({active: false, resetKey: 'first'})
    await act(async () => {})
    rerender({active: true, resetKey: 'first'})
    rerender({active: false, resetKey: 'first'})

    expect(sent()).toEqual(['40', '40'])
  })
})
