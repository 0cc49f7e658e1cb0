import {getSearchScreenBottomContentInset} from './floatingBar'

it('leaves the search screen room for the bar, its offset and a gap', () => {
  expect(getSearchScreenBottomContentInset(24)).toBe(118)
})
