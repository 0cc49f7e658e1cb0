import {easeOpacityStops} from './easeOpacityStops'

it('rises from nothing, slowly at first', () => {
  const opacities = easeOpacityStops(0, 0.4).map(stop => stop.opacity)

  expect(opacities).toHaveLength(14)
  expect(opacities[0]).toBe(0)
  expect(opacities[1]).toBeCloseTo(0.0046, 4)
  expect(opacities[13]).toBeCloseTo(0.4, 9)
})
