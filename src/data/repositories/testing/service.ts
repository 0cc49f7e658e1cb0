// Import this before any repository: the build settings are read when their module loads.
process.env.EXPO_PUBLIC_DATA_SOURCE = 'api'
process.env.EXPO_PUBLIC_API_URLS = 'https://service.test/graphql'

type Variables = Record<string, any>
type Answer = object | ((variables: Variables) => object)
type SentRequest = {name: string; variables: Variables}

type Fetch = (url: string, init: RequestInit) => Promise<Response>

const answers = new Map<string, Answer>()
const places = new Map<string, Fetch>()
const sent: SentRequest[] = []

/** Stands in for the service at the edge of the app: every request really goes out. */
export const service = {
  /** By operation name; an `errors` list beside the data makes it a refusal. A promise keeps waiting. */
  answers(byOperation: Record<string, Answer>) {
    for (const [name, answer] of Object.entries(byOperation)) answers.set(name, answer)
  },
  /** What lies at another address: local files, storage. */
  serves(url: string, answer: Fetch) {
    places.set(url, answer)
  },
  sent: () => sent.map(({name}) => name),
  inputOf: (name: string) => sent.findLast(request => request.name === name)?.variables.input,
  reset() {
    answers.clear()
    places.clear()
    sent.length = 0
  },
}

export function refusal(extensions: Record<string, unknown>, message = 'Refused') {
  return {errors: [{message, extensions}]}
}

globalThis.fetch = async (place, init = {}) => {
  const url = place instanceof Request ? place.url : place.toString()
  const elsewhere = places.get(url)
  if (elsewhere) return elsewhere(url, init)

  const {query, variables} = JSON.parse(init.body as string)
  const [, operationName = ''] = /^(?:query|mutation) (\w+)/.exec(query) ?? []
  sent.push({name: operationName, variables})
  const answer = answers.get(operationName)
  if (!answer) throw new TypeError(`${operationName} has no answer in this test`)

  const content = await (typeof answer === 'function' ? answer(variables) : answer)
  return Response.json('errors' in content ? {data: null, ...content} : {data: content})
}
