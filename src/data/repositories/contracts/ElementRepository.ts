import type {ConnectedCluster} from '../records/clusters'
import type {
  ElementConnectionsPage,
  ElementCreateItem,
  ElementCreateTarget,
  ElementDetails,
  ElementEvent,
  ElementTileItem,
  ImpressionRecord,
} from '../records/elements'
import type {CursorPage} from '../records/pages'
import type {UserConnection} from '../records/users'

export type ElementRepository = {
  getElement(elementId: string): Promise<ElementDetails>
  getRelated(
    elementId: string,
    cursor: string | null,
    pageSize?: number,
  ): Promise<CursorPage<ElementTileItem>>
  deleteElement(elementId: string): Promise<void>
  dislike(elementId: string): Promise<void>
  setSourceUrl(elementId: string, url: string): Promise<void>
  getConnectionProfiles(
    elementId: string,
    cursor: string | null,
  ): Promise<ElementConnectionsPage<UserConnection>>
  getConnectionClusters(
    elementId: string,
    cursor: string | null,
  ): Promise<ElementConnectionsPage<ConnectedCluster>>
  report(elementId: string, reason: string, comment?: string): Promise<void>
  /** One tile for each new element or group of photos. */
  create(target: ElementCreateTarget, items: ElementCreateItem[]): Promise<ElementTileItem[]>
  recordImpressions(impressions: ImpressionRecord[]): Promise<void>
  recordView(
    elementId: string,
    userInteractionSource: string,
    slateId: string | null,
    contextId: string | null,
  ): Promise<void>
  recordEvent(event: ElementEvent): Promise<void>
}
