import {act, renderHook} from '@testing-library/react'
import {useViewer} from './useViewer'

it('pages through the elements that its route names while no list stands behind it', () => {
  const elementIds = ['kiln', 'glaze', 'clay']
  const {result} = renderHook(useViewer, {initialProps: {elementId: 'glaze', elementIds}})
  expect(result.current).toMatchObject({currentIndex: 1, tile: {id: 'glaze'}})

  act(() => result.current.setIndex(2))
  expect(result.current).toMatchObject({currentIndex: 2, tile: {id: 'clay'}})
})

it('shows its element alone if the route names others', () => {
  const {result} = renderHook(useViewer, {initialProps: {elementId: 'slip', elementIds: ['clay']}})
  expect(result.current).toMatchObject({elements: [{id: 'slip'}], currentIndex: 0})
})
