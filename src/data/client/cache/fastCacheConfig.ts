import type {FastCacheConfig} from './config'

export const fastCacheConfig: FastCacheConfig = {}
