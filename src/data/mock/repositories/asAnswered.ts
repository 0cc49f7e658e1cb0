import {mapElementTile} from '@/data/repositories/mappers/elements'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {feedElementTileShape} from '../graphql/elementShapes'

/** With all that the service says of an element. */
export function asAnswered(element: ElementTileItem): ElementTileItem {
  return mapElementTile(feedElementTileShape(element))
}
