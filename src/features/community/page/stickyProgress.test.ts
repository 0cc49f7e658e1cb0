import {stickyProgressAt} from './stickyProgress'

it.each([
  {what: 'clear at first', scrollY: 156, heroBottom: 308, progress: 0},
  {what: 'half solid', scrollY: 196, heroBottom: 308, progress: 0.5},
  {what: 'solid over the end of the hero', scrollY: 236, heroBottom: 308, progress: 1},
  {what: 'solid sooner over a low hero', scrollY: 20, heroBottom: 112, progress: 0.5},
  {what: 'clear over a hero lower than itself', scrollY: 900, heroBottom: 60, progress: 0},
])('is $what', ({scrollY, heroBottom, progress}) => {
  expect(stickyProgressAt(scrollY, heroBottom, 72)).toBe(progress)
})
