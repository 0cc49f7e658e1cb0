import {getDefaultBarWidth, getSearchScreenBottomContentInset} from './floatingBar'

it.each([
  {window: 400, bar: 360},
  {window: 767, bar: 727},
  {window: 768, bar: 258},
  {window: 90, bar: 62},
])('is $bar wide in a window of $window', ({window, bar}) => {
  expect(getDefaultBarWidth(window)).toBe(bar)
})

it('leaves the search screen room for the bar, its offset and a gap', () => {
  expect(getSearchScreenBottomContentInset(24)).toBe(118)
})
