import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {getBarMode} from './barMode'
import {getBarSize} from './barSize'

const noop = () => {}
const bar = useTabBarStore.getState
const elementActions = {
  elementId: 'e1',
  saved: false,
  onSave: noop,
  onShare: noop,
  onMore: noop,
  scrollToTop: null,
}

beforeEach(() => {
  bar().setClusterActions(null)
  bar().clearBarMessage()
})

it.each([
  {window: 400, width: 360},
  {window: 767, width: 727},
  {window: 768, width: 258},
  {window: 90, width: 62},
])('is $width wide with its tabs in a window of $window', ({window, width}) => {
  expect(getBarSize(bar(), window, 0)).toEqual({width, height: 62})
})

it('shows a message over the open element, and then the element again', () => {
  bar().setElementActions(elementActions, 'viewer')
  bar().showBarMessage({type: 'success', text: 'Saved'})
  expect(getBarMode(bar())).toBe('message')
  expect(getBarSize(bar(), 400, 0).width).toBe(340)
  expect(getBarSize(bar(), 400, 180)).toEqual({width: 180, height: 48})
  expect(getBarSize(bar(), 400, 900).width).toBe(340)

  bar().clearBarMessage()
  expect(getBarSize(bar(), 400, 180)).toEqual({width: 162, height: 62})
})

it('becomes a round button while the element is scrolled down', () => {
  bar().setElementActions({...elementActions, scrollToTop: noop})
  expect(getBarSize(bar(), 400, 0)).toEqual({width: 62, height: 62})
})

it('keeps a row of collection actions inside a narrow window', () => {
  bar().setClusterActions([])
  expect(getBarSize(bar(), 300, 0)).toEqual({width: 260, height: 60})
  bar().setClusterActions([], {width: 210, variant: 'organize'})
  expect(getBarMode(bar())).toBe('organize')
  expect(getBarSize(bar(), 300, 0).width).toBe(210)
})
