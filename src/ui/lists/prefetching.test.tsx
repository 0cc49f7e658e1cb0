import {NavigationContext} from '@react-navigation/native'
import {act, renderHook} from '@testing-library/react'
import type {ComponentProps, ReactNode} from 'react'
import {useDebounce} from './useDebounce'
import {useImagePrefetch} from './useImagePrefetch'
import {
  getScrollAheadPrefetchStartIndex,
  useScrollAheadImagePrefetch,
} from './useScrollAheadImagePrefetch'

type Navigation = ComponentProps<typeof NavigationContext>['value']

const someItems = (count: number, name = 'a') =>
  Array.from({length: count}, (_, index) => ({uri: `${name}${index}`}))

const prefetch = jest.fn<Promise<boolean>, [{uri: string}[], {signal: AbortSignal}]>(
  async () => true,
)
const options = {getUri: (item: {uri: string}) => item, prefetch, defer: false}
const requested = () => prefetch.mock.calls.map(([images]) => images.map(({uri}) => uri).join(' '))

beforeEach(() => prefetch.mockClear())

it('fetches one window of the list, leaving out what has no address', () => {
  const items = someItems(20)
  items[7] = {uri: ''}
  renderHook(() => useImagePrefetch(items, {...options, startIndex: 6}))
  renderHook(() => useImagePrefetch(items.slice(0, 4), {...options, startIndex: 6}))

  expect(requested()).toEqual(['a6 a8 a9 a10 a11'])
})

it('goes on when items are rebuilt, and calls off what a changed list no longer needs', () => {
  const {rerender} = renderHook(items => useImagePrefetch(items, options), {
    initialProps: someItems(3),
  })
  rerender(someItems(3))
  expect(prefetch).toHaveBeenCalledTimes(1)

  rerender(someItems(3, 'b'))
  expect(requested()).toEqual(['a0 a1 a2', 'b0 b1 b2'])
  expect(prefetch.mock.calls.map(([, {signal}]) => signal.aborted)).toEqual([true, false])
})

it('gives way to the next screen', () => {
  let blur = () => {}
  const navigation = {
    isFocused: () => true,
    addListener: (event: string, listener: () => void) => {
      if (event === 'blur') blur = listener
      return () => {}
    },
  } as unknown as Navigation
  const wrapper = ({children}: {children: ReactNode}) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  )
  renderHook(() => useImagePrefetch(someItems(3), options), {wrapper})

  blur()
  expect(prefetch.mock.calls[0]?.[1].signal.aborted).toBe(true)
})

it.each([
  [[0, 5], 6, 6],
  [[6], 6, 12],
  [[12], 12, 24],
  [[4], 0, 5],
  [[], 6, 0],
])('looks ahead of %j in blocks of %i from %i on', (indices, limit, start) => {
  const items = indices.map(index => ({index}))
  expect(getScrollAheadPrefetchStartIndex(items, limit)).toBe(start)
})

it('waits for the first report, and again when the list becomes another', () => {
  const {result, rerender} = renderHook(
    resetKey =>
      useScrollAheadImagePrefetch(someItems(9), {
        ...options,
        limit: 3,
        resetKey,
        waitForViewable: true,
      }),
    {initialProps: 'ash'},
  )
  expect(requested()).toEqual([])

  act(() => result.current({viewableItems: [{item: {uri: 'a1'}, index: 1}]}))
  expect(requested()).toEqual(['a3 a4 a5'])

  rerender('clay')
  rerender('clay')
  expect(requested()).toHaveLength(1)
})

it('follows a value once that rests', () => {
  jest.useFakeTimers()
  const {result, rerender} = renderHook(value => useDebounce(value), {initialProps: 'a'})
  for (const text of ['as', 'ash']) {
    act(() => jest.advanceTimersByTime(200))
    rerender(text)
  }

  act(() => jest.advanceTimersByTime(299))
  expect(result.current.debouncedValue).toBe('a')
  act(() => jest.advanceTimersByTime(1))
  expect(result.current.debouncedValue).toBe('ash')
  jest.useRealTimers()
})
