import type {AnyVariables, RequestPolicy} from '@urql/core'
import {useQuery} from 'urql'
import type {TypedDocument} from '@/data/operations/document'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'

type Settings = {
  /** Asks nothing for now. */
  pause?: boolean
  requestPolicy?: RequestPolicy
}

/**
 * What the service answers, and every change of it for as long as it is on a screen. What has failed is
 * asked once more when the network is back.
 */
export function useLiveAnswer<Data, Variables extends AnyVariables>(
  document: TypedDocument<Data, Variables>,
  variables: Variables,
  {pause, requestPolicy = 'cache-and-network'}: Settings = {},
) {
  const question = {query: document.node, variables, pause, requestPolicy}
  const [{data, error, fetching, stale}, ask] = useQuery<Data, AnyVariables>(question)
  const askAgain = () => ask({requestPolicy: 'network-only'})
  useRunOnReconnect(askAgain, error !== undefined)
  return {data, error, fetching, stale, askAgain}
}
