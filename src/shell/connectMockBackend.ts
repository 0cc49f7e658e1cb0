import {setMockBackend} from '@/data/client/mockBackend'
import {mockExchange} from '@/data/mock/exchange'
import {
  MOCK_OPERATION_DOMAINS,
  MOCK_RESOLVERS,
  MOCK_SCENARIO_EXEMPT_OPERATIONS,
} from '@/data/mock/graphql/operationDomains'
import {POSSIBLE_TYPES} from '@/data/operations/possibleTypes'
import {MOCK_SCENARIO} from '@/platform/config'

/** Lets the client ask the mock backend, which knows the client's documents but not the client. */
export function connectMockBackend() {
  setMockBackend({
    exchange: mockExchange({
      resolvers: MOCK_RESOLVERS,
      scenario: MOCK_SCENARIO,
      possibleTypes: POSSIBLE_TYPES,
      scenarioExempt: MOCK_SCENARIO_EXEMPT_OPERATIONS,
    }),
    domainOf: name => MOCK_OPERATION_DOMAINS.get(name),
  })
}
