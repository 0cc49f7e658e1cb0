import {contentOpacity, followScroll, getHomeHeaderSnapTarget, restTarget} from './headerMotion'

const drag = {headerHeight: 100, isDragged: true, elapsedMs: 16}

describe('a scrolled list', () => {
  it('takes the header along with the finger', () => {
    const pushedUp = followScroll({...drag, headerOffset: 0, previousScrollY: 0, scrollY: 30})

    expect(pushedUp).toBe(30)
    expect(contentOpacity(pushedUp, 100)).toBeCloseTo(1 - 30 / 55)
  })

  it.each([
    {elapsedMs: 16, left: 80 - 11.2},
    {elapsedMs: 100, left: 80 - 700 / 30},
    {elapsedMs: 0, left: 80},
  ])('brings it back by what $elapsedMs ms allow', ({elapsedMs, left}) => {
    const step = {...drag, elapsedMs, headerOffset: 80, previousScrollY: 500, scrollY: 450}

    expect(followScroll(step)).toBeCloseTo(left)
  })

  it('pulls the header back to the start of the list, also in a fling', () => {
    const fling = {...drag, isDragged: false, elapsedMs: 30}

    expect(followScroll({...fling, headerOffset: 60, previousScrollY: 60, scrollY: 50})).toBe(50)
    expect(followScroll({...fling, headerOffset: 60, previousScrollY: 600, scrollY: 500})).toBe(60)
  })
})

it.each([
  {projectedScrollY: 100, velocityY: 9, headerOffset: 100, target: 0},
  {projectedScrollY: 300, velocityY: 0, headerOffset: 50, target: 0},
  {projectedScrollY: 300, velocityY: 0, headerOffset: 50.1, target: 100},
  {projectedScrollY: 300, velocityY: -0.1, headerOffset: 80, target: 100},
  {projectedScrollY: 300, velocityY: -0.11, headerOffset: 80, target: 0},
  {projectedScrollY: 300, velocityY: 0.3, headerOffset: 20, target: 0},
  {projectedScrollY: 300, velocityY: 0.31, headerOffset: 20, target: 100},
])(
  'released at $headerOffset with speed $velocityY towards $projectedScrollY, settles at $target',
  ({target, ...release}) => {
    expect(getHomeHeaderSnapTarget({headerHeight: 100, ...release})).toBe(target)
  },
)

it.each([
  {headerOffset: 0.4, scrollY: 300, target: undefined},
  {headerOffset: 99.6, scrollY: 300, target: undefined},
  {headerOffset: 60, scrollY: 20, target: 0},
  {headerOffset: 60, scrollY: 300, target: 100},
])('at rest with $headerOffset hidden at $scrollY, goes to $target', ({target, ...rest}) => {
  expect(restTarget({headerHeight: 100, ...rest})).toBe(target)
})
