import {POSSIBLE_TYPES} from '@/data/operations/possibleTypes'
import type {UpdaterCache} from '../config'

const {ElementInterface, ElementTile} = POSSIBLE_TYPES

/** An element is known under several types; whoever looks for one takes the first that is held. */
export const ELEMENT_ENTITY_TYPENAMES = [...ElementInterface, ...ElementTile, 'SearchElement']
const ELEMENT_TILE_AND_INTERFACE_TYPENAMES = [...ElementTile, ...ElementInterface]

export function findCachedElementKey(cache: UpdaterCache, id: string): string | undefined {
  return ELEMENT_TILE_AND_INTERFACE_TYPENAMES.map(typename => `${typename}:${id}`).find(
    key => cache.readFieldByKey(key, 'id') !== undefined,
  )
}
