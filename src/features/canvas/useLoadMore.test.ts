import {act, renderHook, waitFor} from '@testing-library/react'
import {tiles} from '@/data/repositories/testing/aTile'
import {useCamera} from './camera/useCamera'
import {useLoadMore} from './useLoadMore'
import {buildWorld} from './world/world'

const viewport = {width: 400, height: 800}
const worldOf = (elementCount: number) => {
  const plain = {focusElementIndex: null, focusSourceIndex: null, datasetKey: 'feed'}
  return buildWorld({...plain, elements: tiles(elementCount), viewportWidth: 400}, null)
}

function openCanvas() {
  const onLoadMore = jest.fn()
  const {result, rerender} = renderHook(
    ({world, isLoadingMore}) => {
      const camera = useCamera({camX: 0, camY: 800, scale: 1})
      useLoadMore({world, camera, viewport}, {hasMore: true, isLoadingMore, onLoadMore})
      return camera
    },
    {initialProps: {world: worldOf(120), isLoadingMore: false}},
  )
  return {
    onLoadMore,
    load(elementCount: number) {
      const world = worldOf(elementCount)
      rerender({world, isLoadingMore: true})
      rerender({world, isLoadingMore: false})
    },
    moveCamera: (name: 'camX' | 'scale', value: number) =>
      act(async () => {
        result.current[name].set(value)
        await new Promise(resolve => setTimeout(resolve, 50))
      }),
  }
}

it('loads some pages by itself, and more as the camera travels, but not as it zooms', async () => {
  const {onLoadMore, load, moveCamera} = openCanvas()
  for (const elementCount of [240, 360, 480]) load(elementCount)
  expect(onLoadMore).toHaveBeenCalledTimes(3)

  await moveCamera('scale', 2)
  await moveCamera('camX', 300)
  expect(onLoadMore).toHaveBeenCalledTimes(3)
  await moveCamera('camX', 450)
  await waitFor(() => expect(onLoadMore).toHaveBeenCalledTimes(4))
})

it('asks again for a page that failed only once the camera has travelled', async () => {
  const {onLoadMore, load, moveCamera} = openCanvas()
  load(120)
  load(120)
  expect(onLoadMore).toHaveBeenCalledTimes(1)

  await moveCamera('camX', 250)
  await waitFor(() => expect(onLoadMore).toHaveBeenCalledTimes(2))
})
