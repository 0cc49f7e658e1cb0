import type {Exchange} from '@urql/core'

export type MockBackend = {
  /** Answers queries and mutations; passes everything else on. */
  exchange: Exchange
  /** The repository domain that an operation belongs to. */
  domainOf: (operationName: string) => string | undefined
}

let backend: MockBackend | undefined

/** To be called at start, before the first use of the client, if any domain uses the mock. */
export function setMockBackend(mock: MockBackend) {
  backend = mock
}

export function getMockBackend(): MockBackend {
  if (!backend) throw new Error('No mock backend yet: import data/repositories/repositories')
  return backend
}
