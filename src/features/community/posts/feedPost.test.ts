import {DEFAULT_CONTENT_FILTERING} from '@/data/repositories/contentFiltering'
import {type PostAnswer, toFeedPosts, withoutHidden} from './feedPost'

const tile = (id: string, details: object = {}) =>
  ({__typename: 'MediaElementTile', id, createdAt: '2031-05-01', ...details}) as PostAnswer
const group = (id: string, ...members: PostAnswer[]) => ({group: {id, members}})
const post = (id: string, details: object = {}) => ({post: {id, ...details}})

const shown = (answers: PostAnswer[]) =>
  toFeedPosts(answers).map(({key, elements, initialIndex}) => ({
    key,
    elements: elements.map(({id}) => id).join(' '),
    initialIndex,
  }))

it.each([
  {
    what: 'a group once, though each of its elements comes',
    answers: [
      tile('b', group('g', tile('a'), tile('b'))),
      tile('a', group('g', tile('a'), tile('b'))),
    ],
    expected: [{key: 'g', elements: 'a b', initialIndex: 1}],
  },
  {
    what: 'no element twice that a group has shown',
    answers: [tile('a', group('g', tile('a'), tile('b'))), tile('b'), tile('c')],
    expected: [
      {key: 'g', elements: 'a b', initialIndex: 0},
      {key: 'c', elements: 'c', initialIndex: 0},
    ],
  },
  {
    what: 'a post of one element for an empty group',
    answers: [tile('a', {...group('g'), ...post('p')})],
    expected: [{key: 'g', elements: 'a', initialIndex: 0}],
  },
  {
    what: 'the rest beside a broken entry',
    answers: [null as unknown as PostAnswer, tile('a', post('p'))],
    expected: [{key: 'p', elements: 'a', initialIndex: 0}],
  },
])('shows $what', ({answers, expected}) => {
  expect(shown(answers)).toEqual(expected)
})

it('takes blank texts for none, and the time of the element if the post has none', () => {
  const [found] = toFeedPosts([
    tile('a', post('p', {title: '  ', body: ' Hi ', community: {id: 'c', name: 'Film'}})),
  ])
  expect(found).toMatchObject({
    title: null,
    body: 'Hi',
    createdAt: '2031-05-01',
    author: null,
    community: {id: 'c', name: 'Film', viewerIsOwner: false},
  })
})

it('leaves out what the user hides, and posts of nothing else', () => {
  const posts = toFeedPosts([
    tile('a', group('g', tile('a'), tile('b'), tile('c'))),
    tile('d'),
  ]).map(feedPost => ({
    ...feedPost,
    elements: feedPost.elements.map(element =>
      ['a', 'd'].includes(element.id) ? {...element, nsfw: 'EXPLICIT' as const} : element,
    ),
  }))
  const settings = {...DEFAULT_CONTENT_FILTERING, explicit: 'Hide'} as const

  expect(withoutHidden(posts, DEFAULT_CONTENT_FILTERING)).toEqual(posts)
  expect(withoutHidden(posts, settings)).toMatchObject([
    {key: 'g', element: {id: 'b'}, elements: [{id: 'b'}, {id: 'c'}], initialIndex: 0},
  ])
})
