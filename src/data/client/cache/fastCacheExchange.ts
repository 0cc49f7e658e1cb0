import type {Exchange} from '@urql/core'
import type {FastCacheConfig} from './config'

/** Passes everything on until the cache itself is in. */
export function fastCacheExchange(_config: FastCacheConfig = {}): Exchange {
  return ({forward}) => forward
}
