import {renderHook} from '@testing-library/react'
import {useTabReselect} from './tabReselect'

it('goes up first, then refreshes, and forgets a press that came while nobody looked', () => {
  const done: string[] = []
  const page = {isActive: true, isAtTop: false}
  const {rerender} = renderHook(
    (token: number) =>
      useTabReselect({
        token,
        isActive: () => page.isActive,
        isAtTop: () => page.isAtTop,
        refresh: () => done.push('refresh'),
        scrollToTop: () => done.push('up'),
      }),
    {initialProps: 3},
  )
  expect(done).toEqual([])

  rerender(4)
  page.isAtTop = true
  rerender(5)
  expect(done).toEqual(['up', 'refresh'])

  page.isActive = false
  rerender(6)
  page.isActive = true
  rerender(6)
  expect(done).toEqual(['up', 'refresh'])
})
