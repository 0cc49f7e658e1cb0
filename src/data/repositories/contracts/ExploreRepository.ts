import type {FeaturedCollection} from '../records/clusters'
import type {ElementTileItem} from '../records/elements'
import type {ExploreTab} from '../records/feeds'
import type {CursorPage} from '../records/pages'

export type ExploreRepository = {
  /** The fixed featured tab first. */
  getCategories(): Promise<ExploreTab[]>
  getFeaturedCollections(tabKey: string): Promise<FeaturedCollection[]>
  getElements(tabKey: string, cursor: string | null): Promise<CursorPage<ElementTileItem>>
}
