import {act, renderHook} from '@testing-library/react'
import {useState} from 'react'
import {tiles} from '@/data/repositories/testing/aTile'
import {useCamera} from './camera/useCamera'
import {useSeedFocus} from './useSeedFocus'
import {buildWorld, instanceAt} from './world/world'

it('holds the tapped tile in its place until another seed is chosen, and never again', () => {
  const plain = {focusElementIndex: null, focusSourceIndex: null, datasetKey: 'feed'}
  const world = buildWorld({...plain, elements: tiles(120), viewportWidth: 400}, null)
  const tile = instanceAt(world, {x: 0, y: 10})!
  const {result} = renderHook(() => {
    const camera = useCamera({camX: 0, camY: 0, scale: 1})
    const [seedElementId, setSeed] = useState<string | null>(null)
    const focus = useSeedFocus({world, camera, seedElementId, isRefining: true, request: null})
    return {...focus, setSeed}
  })
  act(() => {
    result.current.choose(tile)
    result.current.setSeed(tile.element.id)
  })
  expect(result.current).toMatchObject({chosenTile: tile, isWaiting: true})

  for (const seed of ['another', tile.element.id]) {
    act(() => result.current.setSeed(seed))
    expect(result.current).toMatchObject({chosenTile: null, isWaiting: false})
  }
})

it('keeps the chosen tile as large as its place when the phone is unfolded', () => {
  const content = {
    focusElementIndex: 0,
    focusSourceIndex: 0,
    datasetKey: 'seed',
    elements: tiles(120),
  }
  const worlds = [400, 800].map(viewportWidth => buildWorld({...content, viewportWidth}, null))
  const [folded, unfolded] = worlds.map(world => instanceAt(world, {x: 0, y: 10})!)
  const {result, rerender} = renderHook(
    world => {
      const camera = useCamera({camX: 0, camY: 0, scale: 1})
      const seedElementId = folded!.element.id
      return useSeedFocus({world, camera, seedElementId, isRefining: false, request: null})
    },
    {initialProps: worlds[0]!},
  )
  act(() => result.current.choose(folded!))
  rerender(worlds[1]!)
  const {width, worldX} = unfolded!
  expect(result.current.chosenTile).toMatchObject({width, worldX})
})
