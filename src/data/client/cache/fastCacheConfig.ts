import {POSSIBLE_TYPES} from '@/data/operations/possibleTypes'
import type {FastCacheConfig} from './config'

export const fastCacheConfig: FastCacheConfig = {possibleTypes: POSSIBLE_TYPES}
