import {pageFromOffset, pageOf} from './paging'

const plants = Array.from({length: 7}, (_, place) => ({id: `plant-${place}`}))
const others = plants.filter(({id}) => id !== 'plant-1')

it('goes on with the next item, though one before it has left the list', () => {
  const pageAfter = (list: typeof plants, pageCursor: string | null) =>
    pageOf(list, {meta: {pageSize: 3, pageCursor}}, 40)
  const second = pageAfter(others, pageAfter(plants, null).meta.nextPageCursor)
  expect(second.items).toEqual(plants.slice(3, 6))
  expect(pageAfter(others, second.meta.nextPageCursor)).toMatchObject({
    items: [{id: 'plant-6'}],
    meta: {nextPageCursor: null},
  })

  const {nextCursor} = pageFromOffset(plants, null, 3)
  expect(pageFromOffset(others, nextCursor, 3).items).toEqual(plants.slice(3, 6))
})
