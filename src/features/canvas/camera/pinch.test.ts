import {worldPointAt} from './camera'
import {beginPinch, type Fingers, movePinch, type Pinch} from './pinch'

const viewport = {width: 400, height: 800}
const focal = {x: 100, y: 300}

it.each([
  {from: 1, factor: 2, scale: 2, opens: false, dims: false},
  {from: 1, factor: 0.1, scale: 0.55, opens: false, dims: false},
  {from: 2.99, factor: 3, scale: 3.25, opens: false, dims: false},
  {from: 3, factor: 1.2, scale: 3.6, opens: false, dims: true},
  {from: 3, factor: 1.5, scale: 4.1, opens: true, dims: true},
  {from: 3.2, factor: 0.5, scale: 1.6, opens: false, dims: false},
])('pinches from $from by $factor to $scale', ({from, factor, scale, opens, dims}) => {
  const begun = aPinch({scale: from})
  const moved = {x: 180, y: 420}
  const {camera, lastingCamera, asksToOpen, openProgress} = movePinch(
    begun,
    {count: 2, factor, focal: moved},
    viewport,
  )

  expect(camera.scale).toBeCloseTo(scale)
  expect(lastingCamera.scale).toBeCloseTo(Math.min(scale, 3.25))
  expect([asksToOpen, openProgress > 0]).toEqual([opens, dims])

  const held = worldPointAt(focal, begun.camera, viewport)
  const now = worldPointAt(moved, camera, viewport)
  expect([now.x, now.y]).toEqual([expect.closeTo(held.x), expect.closeTo(held.y)])
})

it('keeps the world in place while fingers come and go, and follows those that are there', () => {
  let pinch = aPinch({scale: 3})
  const move = (count: number, x: number, y: number, factor = 1.2) => {
    const before = pinch.camera
    pinch = movePinch(pinch, {count, factor, focal: {x, y}}, viewport)
    const {camX, camY, scale} = pinch.camera
    return [before.camX - camX, before.camY - camY].map(way => Math.round(way * scale))
  }
  move(2, 100, 300)

  expect(move(1, 60, 300)).toEqual([0, 0])
  expect(move(1, 70, 280)).toEqual([10, -20])
  expect(move(2, 200, 500)).toEqual([0, 0])
  expect(move(3, 150, 350)).toEqual([0, 0])
  expect(move(3, 160, 350)).toEqual([10, 0])
  expect(move(2, 300, 700)).toEqual([0, 0])
  expect(pinch.camera.scale).toBeCloseTo(3.6)

  move(2, 300, 700, 1.5)
  expect(pinch.asksToOpen).toBe(true)
  expect(pinch.startPoint).toEqual(worldPointAt(focal, aPinch({scale: 3}).camera, viewport))
})

function aPinch({scale}: {scale: number}): Pinch {
  const fingers: Fingers = {count: 2, factor: 1, focal}
  return beginPinch({camX: 50, camY: -20, scale}, fingers, viewport)
}
