import {fittingPictureWidth} from './ImageGrid'
import {clipBox} from './IntroFrameFlip'

it('keeps the clip within narrow and within low windows', () => {
  expect(clipBox(400, 800).width).toBe(376)
  expect(clipBox(400, 800).height).toBeCloseTo(514.49)
  expect(clipBox(1000, 800).width).toBeCloseTo(584.65)
  expect(clipBox(1000, 800).height).toBeCloseTo(800)
})

it('makes the collections smaller where two rows would not fit', () => {
  expect(fittingPictureWidth(400, 600)).toBe(170)
  expect(fittingPictureWidth(360, 460)).toBe(126)
})
