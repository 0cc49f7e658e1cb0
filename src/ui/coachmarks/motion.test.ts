import {fingerPressAt, tilePressAt} from './holdMotion'
import {contentOffsetAt, fingerAt} from './swipeUpMotion'

it('presses the tile after the finger and lets it go after the finger', () => {
  expect([0, 380, 730, 1180].map(fingerPressAt)).toEqual([0, 1, 1, 0])
  expect([150, 530, 880, 1330].map(tilePressAt)).toEqual([0, 1, 1, 0])
  expect(fingerPressAt(190)).toBeCloseTo(0.5)
})

it('lifts the content with the finger and lets it swing back', () => {
  expect(contentOffsetAt(0)).toBeCloseTo(0)
  expect(contentOffsetAt(832)).toBeCloseTo(-42)
  expect(contentOffsetAt(1100)).toBeGreaterThan(0)
  expect(contentOffsetAt(1252)).toBeCloseTo(0)
})

it('shows a finger that presses until it lets go, and is gone at the end', () => {
  expect(fingerAt(141)).toMatchObject({opacity: 1, isPressed: true})
  expect(fingerAt(833)).toMatchObject({opacity: 1, isPressed: false})
  expect(fingerAt(1270)).toMatchObject({opacity: 0, x: 24, y: -125, rotation: 0})
})
