import {DEFAULT_HOME_CHANNELS} from '@/data/repositories/homeChannels'
import {arrangeChannels, withMyChannels} from './channels'

const ALL = DEFAULT_HOME_CHANNELS.map(({key}) => key)

it.each([
  ['nothing', null, ALL],
  ['an empty list', [], ALL],
  ['a list that is too short', ['forYou'], ALL],
  ['one channel', ['outfit'], ['forYou', 'following', 'outfit']],
  [
    'repeated and unknown channels',
    ['art', 'art', 'following', 'gone'],
    ['forYou', 'following', 'art'],
  ],
])('makes of %s a list that one can use', (_name, stored, mine) => {
  expect(arrangeChannels(DEFAULT_HOME_CHANNELS, stored).mine).toEqual(mine)
})

it('offers every other channel once, the preferred ones first', () => {
  const lists = arrangeChannels(DEFAULT_HOME_CHANNELS, ['outfit'], ['film', 'campus', 'film'])
  expect(lists.others).toEqual(['film', 'campus', 'outdoors', 'art', 'photography'])

  const withFilm = withMyChannels(lists, ['film', 'outfit'])
  expect(withMyChannels(withFilm, ['outfit']).others).toEqual([
    'campus',
    'outdoors',
    'art',
    'photography',
    'film',
  ])
})
