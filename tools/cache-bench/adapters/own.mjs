import {fastCacheConfig, fastCacheExchange} from '../built/cache.mjs'
import {urqlCache} from './urql.mjs'

export default urqlCache('Tavik', () => fastCacheExchange(fastCacheConfig))
