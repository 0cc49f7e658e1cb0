import {createClient, gql} from '@urql/core'
import type {MockScenario} from '@/platform/config'
import {mockExchange} from './exchange'
import {answeredAfter} from './graphql/resolvers'

const BOOKS = gql`
  query Books($withPrice: Boolean) {
    books: allBooks {
      items {
        __typename
        name: title
        ...Sized
        price @include(if: $withPrice)
      }
      meta {
        count
        nextPageCursor
      }
    }
  }
  fragment Sized on Printed {
    pages
  }
`
const BURN = gql`
  mutation Burn {
    burn {
      success
    }
  }
`

const burnt = jest.fn()
const resolvers = {
  ...answeredAfter(400, {
    Books: () => ({
      allBooks: {
        items: [
          {__typename: 'Novel', title: 'Dune', pages: 412, price: 9},
          {__typename: 'Song', title: 'Aria', pages: 3, price: 1},
        ],
        meta: {count: 2, nextPageCursor: '1'},
      },
    }),
  }),
  ...answeredAfter(100, {
    Burn: () => {
      burnt()
      return {burn: {success: true}}
    },
  }),
}

function clientUnder(scenario: MockScenario) {
  const exchange = mockExchange({resolvers, scenario, possibleTypes: {Printed: ['Novel']}})
  return createClient({
    url: 'https://nowhere.example',
    exchanges: [exchange],
    preferGetMethod: false,
  })
}

async function ask(scenario: MockScenario, document = BOOKS, variables = {}) {
  const client = clientUnder(scenario)
  const answer =
    document === BURN
      ? client.mutation(document, variables).toPromise()
      : client.query(document, variables).toPromise()
  await jest.runAllTimersAsync()
  return answer
}

beforeEach(() => {
  jest.useFakeTimers()
  burnt.mockClear()
})

it('answers in the form that the document asks for', async () => {
  const {data} = await ask('default')

  expect(data).toEqual({
    books: {
      items: [
        {__typename: 'Novel', name: 'Dune', pages: 412},
        {__typename: 'Song', name: 'Aria'},
      ],
      meta: {count: 2, nextPageCursor: '1'},
    },
  })
})

it('has nothing to show in the empty world, but still changes it', async () => {
  const {data} = await ask('empty')
  const change = await ask('empty', BURN)

  expect(data).toEqual({books: {items: [], meta: {count: 0, nextPageCursor: null}}})
  expect(change.data).toEqual({burn: {success: true}})
})

it('fails without changing anything in the failing world', async () => {
  const {error} = await ask('error', BURN)

  expect(error?.networkError?.message).toBe('[mock:error] graphql.Burn 模拟失败')
  expect(burnt).not.toHaveBeenCalled()
})

it('says which answer is missing', async () => {
  const {error} = await ask('default', gql('query Unheard { nothing }'))

  expect(error?.networkError?.message).toContain('没有 Unheard 的 resolver')
})

it('does nothing for a question that was taken back', async () => {
  const answered = jest.fn()
  const {unsubscribe} = clientUnder('default').query(BOOKS, {}).subscribe(answered)
  await jest.advanceTimersByTimeAsync(300)
  unsubscribe()
  await jest.runAllTimersAsync()

  expect(answered).not.toHaveBeenCalled()
})

it('takes its time in the slow world', async () => {
  const answered = jest.fn()
  clientUnder('slow').query(BOOKS, {}).subscribe(answered)
  await jest.advanceTimersByTimeAsync(2_800)
  expect(answered).not.toHaveBeenCalled()

  await jest.advanceTimersByTimeAsync(100)
  expect(answered).toHaveBeenCalledTimes(1)
})
