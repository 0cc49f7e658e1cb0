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

  const made = withSettledMove(table, true)
  expect(shown(made)).toBe('DBAC')
  expect(shown(withSettledMove(made, false))).toBe('DABC')
})

it('keeps the order when the service sends the old one with other items in it', () => {
  expect(shown(withNews(table, prints('XACDY')))).toBe('DXACY')

  const done = withSettledMove(withSettledMove(table, true), true)
  expect(shown(withNews(done, prints('ABCDEF')))).toBe('DEFBAC')
})

it('believes the service once it has an order of its own', () => {
  const done = withSettledMove(withSettledMove(table, true), true)
  expect(shown(withNews(done, prints('CBDA')))).toBe('CBDA')
  expect(shown(withNews(arrangementOf(prints('AB')), prints('BA')))).toBe('BA')
})
