import {mockIntroContent} from '@/data/repositories/introContent'
import {stageOf, TILE_CONFIGS, TILE_INITIAL_STATE, tileBox} from './tiles'

const stage = stageOf(400, 800)
const endBox = (id: string) => tileBox(TILE_CONFIGS.find(tile => tile.id === id)!.end, stage)

it('places the tiles around the middle of the page', () => {
  expect(tileBox(TILE_INITIAL_STATE, stage)).toEqual({left: 190, top: 387.5, width: 20, height: 25})
  expect(endBox('green').left).toBeCloseTo(116.8)
  expect(endBox('green').top).toBeCloseTo(193.71)
  expect(endBox('stop-flash').width).toBeCloseTo(103.2)
  expect(endBox('stop-flash').height).toBeCloseTo(129)
})

it('has a picture for every tile', () => {
  const pictures = mockIntroContent.scatteredImages.map(({id}) => id)
  expect(TILE_CONFIGS.map(({id}) => id).sort()).toEqual(pictures.sort())
})
