import {isAppOutdated} from './isAppOutdated'

it.each([
  ['2.33.0', '2.33.1', true],
  ['2.33.0', '3', true],
  ['2.9.0', '2.10.0', true],
  ['2.33.0', '2.33', false],
  ['2.33.0', '2.33.0-rc.1', false],
  ['2.33.0', '2.33.0.9', false],
  ['2.33.0+186', '2.33.0', false],
  ['3.0.0', '2.99.99', false],
  ['2.33.0', 'soon', false],
  ['2.33.0', '', false],
  ['2.33.0', null, false],
])('version %s with the minimum %s: outdated is %s', (current, minimal, outdated) => {
  expect(isAppOutdated(current, minimal)).toBe(outdated)
})
