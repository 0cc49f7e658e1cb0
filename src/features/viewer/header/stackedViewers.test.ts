import {countViewersBelow} from './stackedViewers'

const viewer = 'ElementsViewer'

it.each([
  {below: ['HomeRoot'], count: 0},
  {below: ['HomeRoot', viewer, viewer], count: 2},
  {below: ['HomeRoot', viewer, 'UserClusterRoot', viewer], count: 1},
  {below: [viewer], count: 1},
])('finds $count viewers to close on top of $below', ({below, count}) => {
  const stack = [...below, viewer, viewer].map((name, place) => ({name, key: `${place}`}))
  expect(countViewersBelow(stack, `${below.length}`)).toBe(count)
})
