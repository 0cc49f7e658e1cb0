import {createEmptyPagePreservingListMerger, createListMerger} from './listMergers'

const aPage = (items: string[], nextPageCursor: string | null) => ({
  feed: {items, meta: {count: items.length, nextPageCursor}},
})
const loaded = aPage(['a', 'b'], 'after-b')

it('appends a page and takes everything else from it, except for the count', () => {
  const merge = createListMerger<object>('feed')
  expect(merge(loaded, aPage(['c'], null))).toEqual({
    feed: {items: ['a', 'b', 'c'], meta: {count: 2, nextPageCursor: null}},
  })
  expect(merge(loaded, {feed: null})).toEqual({feed: null})
})

it('keeps the list when a page is empty, and only moves the cursor on', () => {
  const merge = createEmptyPagePreservingListMerger<object>('feed')
  expect(merge(loaded, aPage([], null))).toBe(loaded)
  expect(merge(loaded, aPage([], 'later'))).toEqual({
    feed: {items: ['a', 'b'], meta: {count: 2, nextPageCursor: 'later'}},
  })
  expect(merge(loaded, aPage(['c'], null))).toMatchObject({feed: {items: ['a', 'b', 'c']}})
})
