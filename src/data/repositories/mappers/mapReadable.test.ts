import {mapFollowingPage, mapForYouPage} from './feeds'
import {mapFoundElements} from './search'

const lamp = {__typename: 'MediaElementTile', id: 'lamp'}
const listOf = (...items: unknown[]) => items as never

it('keeps the rest of a list in which the service could not find everything', () => {
  const forYou = {items: listOf(null, {element: null}, {element: lamp})}
  expect(mapForYouPage({forYou}).items).toMatchObject([{id: 'lamp'}])

  const session = {startedAt: '2031-05-01', collaborator: {id: 'u-1', username: 'ines'}}
  const items = listOf({...session, collaborator: null}, {...session, elementTiles: [null, lamp]})
  const [entry, ...others] = mapFollowingPage({followingFeed: {items}}).items
  expect(entry).toMatchObject({user: {username: 'ines'}, elements: [{id: 'lamp'}]})
  expect(others).toEqual([])

  expect(mapFoundElements({results: listOf(null, {element: lamp})}).items).toHaveLength(1)
})
