import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useWithoutBlocked} from '@/data/repositories/useWithoutBlocked'
import {useVisibleElements} from './useVisibleElements'

const ownerIdOf = ({ownerId}: ElementTileItem) => ownerId

/** For what the app finds for the user: nobody looks there for those whom they have blocked. */
export function useOthersElements(elements: readonly ElementTileItem[]): ElementTileItem[] {
  return useVisibleElements(useWithoutBlocked(elements, ownerIdOf))
}
