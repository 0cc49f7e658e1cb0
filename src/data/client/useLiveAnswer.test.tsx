import {act, renderHook} from '@testing-library/react'
import {CombinedError, createClient, type Exchange} from '@urql/core'
import type {ReactNode} from 'react'
import {Provider} from 'urql'
import {filter, map, pipe} from 'wonka'
import {operation} from '@/data/operations/document'
import {setOnline} from '@/platform/testing/setOnline'
import {useLiveAnswer} from './useLiveAnswer'

const LampDocument = operation<{lamp: string}, {id: string}>`
  query Lamp($id: ID!) {
    lamp(id: $id)
  }
`

it('asks once more for what has failed when the network is back, unless nobody needs it any more', async () => {
  let isReachable = false
  const answer = jest.fn(() =>
    isReachable ? {data: {lamp: 'lit'}} : {error: new CombinedError({networkError: Error()})},
  )
  const service: Exchange = () => operations =>
    pipe(
      operations,
      filter(({kind}) => kind === 'query'),
      map(question => ({
        operation: question,
        data: undefined,
        stale: false,
        hasNext: false,
        ...answer(),
      })),
    )
  const client = createClient({url: 'https://service.test', exchanges: [service]})
  const {result, rerender} = renderHook(
    pause => useLiveAnswer(LampDocument, {id: 'desk'}, {pause}),
    {
      initialProps: false,
      wrapper: ({children}: {children: ReactNode}) => (
        <Provider value={client}>{children}</Provider>
      ),
    },
  )
  const returnOfNetwork = async () => {
    await act(async () => setOnline(false))
    await act(async () => setOnline(true))
  }
  expect(result.current.error).toBeDefined()

  rerender(true)
  answer.mockClear()
  await returnOfNetwork()
  expect(answer).not.toHaveBeenCalled()

  rerender(false)
  expect(result.current.error).toBeDefined()
  isReachable = true
  await returnOfNetwork()
  expect(result.current).toMatchObject({data: {lamp: 'lit'}, error: undefined})
})
