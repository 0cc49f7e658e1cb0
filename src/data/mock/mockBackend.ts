import type {MockBackend} from '@/data/client/mockBackend'
import {POSSIBLE_TYPES} from '@/data/operations/possibleTypes'
import {MOCK_SCENARIO} from '@/platform/config'
import {mockExchange} from './exchange'
import {MOCK_ANSWERS} from './graphql/answers'
import {MOCK_OPERATION_DOMAINS, MOCK_SCENARIO_EXEMPT_OPERATIONS} from './graphql/operationDomains'

/** Hand it to the client at start, in builds where any domain uses the mock. */
export const mockBackend: MockBackend = {
  exchange: mockExchange({
    resolvers: MOCK_ANSWERS,
    scenario: MOCK_SCENARIO,
    possibleTypes: POSSIBLE_TYPES,
    scenarioExempt: MOCK_SCENARIO_EXEMPT_OPERATIONS,
  }),
  domainOf: operationName => MOCK_OPERATION_DOMAINS.get(operationName),
}
