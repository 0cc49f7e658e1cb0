import type {ElementTileItem} from '@/data/repositories/records/elements'
import {addClusterElements} from '../clusters/clusterElements'
import {setMockElementOwner} from '../elements'
import {ME} from '../people'
import {addMyElements} from '../profiles/myElements'
import {markSaved} from './details'
import {markCreated} from './publishedAt'

/** New elements belong to the signed-in user and come first, in a collection or on the profile. */
export function placeCreatedElements(clusterId: string | null, tiles: ElementTileItem[]) {
  for (const {id} of tiles) {
    setMockElementOwner(id, ME.id)
    markSaved(id)
    markCreated(id)
  }
  if (clusterId === null) addMyElements(tiles)
  else addClusterElements(clusterId, tiles)
}
