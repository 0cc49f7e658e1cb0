import type {Exchange, ExchangeIO, Operation} from '@urql/core'
import {empty, filter, merge, mergeMap, pipe, share} from 'wonka'

/** Sends each operation to one of two exchanges; neither passes anything on. */
export const splitExchange =
  (goesLeft: (operation: Operation) => boolean, left: Exchange, right: Exchange): Exchange =>
  input => {
    const ends = {...input, forward: swallow}
    const toLeft = left(ends)
    const toRight = right(ends)

    return operations => {
      const shared = share(operations)
      return merge([
        pipe(shared, filter(goesLeft), toLeft),
        pipe(
          shared,
          filter(operation => !goesLeft(operation)),
          toRight,
        ),
        pipe(
          shared,
          filter(({kind}) => kind !== 'query' && kind !== 'mutation'),
          input.forward,
        ),
      ])
    }
  }

const swallow: ExchangeIO = operations =>
  pipe(
    operations,
    mergeMap(() => empty),
  )
