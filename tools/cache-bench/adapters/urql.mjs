import {parse} from '@0no-co/graphql.web'
// Makes the four functions from any urql cache exchange: urqlCache('own', () => fastCacheExchange(fastCacheConfig)).
import {Client} from '@urql/core'
import {filter, map} from 'wonka'

const documents = new Map()
const documentOf = text => {
  let d = documents.get(text)
  if (!d) documents.set(text, (d = parse(text, {noLocation: true})))
  return d
}

export const urqlCache = (name, makeExchange) => ({
  name,
  writeReturnsResult: true, // a network answer reaches its caller inside `write`
  create() {
    const answers = {} // the next answer per kind of operation
    const network = () => operations =>
      map(operation => {
        const data = answers[operation.kind]
        if (!data)
          throw new Error(
            `${name}: asked the service for a ${operation.kind} that the cache should have answered`,
          )
        answers[operation.kind] = undefined
        return {
          operation,
          data,
          error: undefined,
          extensions: undefined,
          stale: false,
          hasNext: false,
        }
      })(filter(o => o.kind === 'query' || o.kind === 'mutation')(operations))
    const client = new Client({
      url: 'http://localhost/',
      preferGetMethod: false,
      exchanges: [makeExchange(), network],
    })
    return {
      write(text, variables, data) {
        answers.query = data
        client
          .query(documentOf(text), variables, {requestPolicy: 'network-only'})
          .subscribe(() => {})
          .unsubscribe()
      },
      read(text, variables) {
        let out = null
        client
          .query(documentOf(text), variables, {requestPolicy: 'cache-only'})
          .subscribe(r => {
            out = r.data
          })
          .unsubscribe()
        return out
      },
      watch(text, variables, onData) {
        return client.query(documentOf(text), variables).subscribe(r => {
          if (r.data) onData(r.data)
        }).unsubscribe
      },
      mutate(text, variables, data) {
        answers.mutation = data
        client.mutation(documentOf(text), variables).subscribe(() => {})
      },
    }
  },
})
