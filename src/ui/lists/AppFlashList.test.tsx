import '@shopify/flash-list/jestSetup'
import {act, render, screen} from '@testing-library/react'
import {startTransition, Suspense, use} from 'react'
import {Text} from 'react-native'
import {AppFlashList} from './AppFlashList'

it('lets rows tell their size while React is still taking them out', async () => {
  jest.useFakeTimers()
  let tellSizes = () => {}
  window.ResizeObserver = class {
    rows = new Set<Element>()
    constructor(tell: (entries: {target: Element}[]) => void) {
      tellSizes = () => tell(Array.from(this.rows, target => ({target})))
    }
    observe = (row: Element) => this.rows.add(row)
    unobserve = (row: Element) => this.rows.delete(row)
  } as unknown as typeof ResizeObserver

  const never = new Promise(() => {})
  const Unfinished = () => <>{use(never)}</>
  const listOf = (names: string[], isUnfinished = false) => (
    <Suspense>
      <AppFlashList data={names} renderItem={({item}) => <Text>{item}</Text>} />
      {isUnfinished && <Unfinished />}
    </Suspense>
  )
  const {rerender} = render(listOf(['Ines', 'Olive', 'Tomas']))
  act(() => jest.runOnlyPendingTimers())
  await act(async () => startTransition(() => rerender(listOf(['Ines'], true))))
  expect(screen.getByText('Tomas')).toBeTruthy()

  tellSizes()
  expect(() => act(() => jest.runOnlyPendingTimers())).not.toThrow()
})
