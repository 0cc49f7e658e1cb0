import {
  type Arrangement,
  arrangementOf,
  shownOrder,
  withMove,
  withNews,
  withSettledMove,
} from './arrangement'

type Print = {id: string}

const prints = (ids: string): Print[] => Array.from(ids, id => ({id}))
const shown = (arrangement: Arrangement<Print>) =>
  shownOrder(arrangement)
    .map(({id}) => id)
    .join('')
const after = (elementId: string, insertAfterElementId: string | null) => ({
  elementId,
  insertAfterElementId,
})

/** D comes first, then A follows B. The service has heard of neither. */
const table = withMove(withMove(arrangementOf(prints('ABCD')), after('D', null)), after('A', 'B'))

it('shows moves at once, and takes back only the one that is refused', () => {
  expect(shown(table)).toBe('DBAC')
  expect(shown(withSettledMove(table, false))).toBe('BACD')

  expect(shown(withSettledMove(table, true))).toBe('DBAC')
})

it('keeps the order while the service still sends the old one, with other items in it', () => {
  expect(shown(withNews(table, prints('XACDY')))).toBe('DXACY')
})

it('believes the service once it has heard of every move', () => {
  const told = withNews(withSettledMove(table, true), prints('NDBAC'))
  expect(shown(withSettledMove(told, true))).toBe('NDBAC')
  expect(shown(withNews(arrangementOf(prints('AB')), prints('BA')))).toBe('BA')
})
