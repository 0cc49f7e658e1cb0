import {mutateOnce, queryOnce} from '@/data/client/requests'
import {
  DeleteElementsDocument,
  ReportManyElementDocument,
  SetElementSourceUrlDocument,
  SimilarElementsDocument,
} from '@/data/operations/elements'
import type {ElementRepository} from '@/data/repositories/contracts/ElementRepository'
import {fetchElementDetails} from '@/data/repositories/elementDetails'
import {DEFAULT_LIST_PAGE_SIZE} from '@/data/repositories/listSizes'
import {mapElementTile} from '@/data/repositories/mappers/elements'
import {META, toPage} from '@/data/repositories/mappers/pages'
import type {
  ElementCreateItem,
  ElementCreateTarget,
  ElementEvent,
} from '@/data/repositories/records/elements'
import {requireUserId} from '@/data/repositories/session/sessionStore'
import {addToHistory} from '../creator/elementHistory'
import {mockConnectionClusters, mockConnectionProfiles} from '../elementView/connections'
import {pageFromOffset} from '../paging'
import {after, wait} from '../wait'
import {createMockElements} from './createMockElements'

const LATENCY_MS = 350
const CONNECTIONS_PAGE_SIZE = 10

export class MockElementRepository implements ElementRepository {
  async getElement(elementId: string) {
    return fetchElementDetails(queryOnce, elementId, requireUserId())
  }

  async getRelated(elementId: string, cursor: string | null, pageSize = DEFAULT_LIST_PAGE_SIZE) {
    const {similarElementsV2} = await queryOnce(SimilarElementsDocument, {
      elementIds: [elementId],
      meta: META(pageSize, cursor),
      viewerId: requireUserId(),
    })
    return toPage(similarElementsV2, mapElementTile)
  }

  async create(target: ElementCreateTarget, items: ElementCreateItem[]) {
    const tiles = await createMockElements(requireUserId(), target, items)
    if (items.every(({kind}) => kind === 'media')) await wait(LATENCY_MS)
    return tiles
  }

  async deleteElement(elementId: string) {
    const variables = {userId: requireUserId(), elementIds: [elementId]}
    await mutateOnce(DeleteElementsDocument, variables)
  }

  async setSourceUrl(elementId: string, url: string) {
    await mutateOnce(SetElementSourceUrlDocument, {input: {elementId, url}})
  }

  async getConnectionProfiles(elementId: string, cursor: string | null) {
    return connectionsPage(mockConnectionProfiles(elementId), cursor)
  }

  async getConnectionClusters(elementId: string, cursor: string | null) {
    const clusters = mockConnectionClusters(elementId).map(({ownerId: _ownerId, ...row}) => row)
    return connectionsPage(clusters, cursor)
  }

  async dislike() {
    await wait(LATENCY_MS)
  }

  async report(elementId: string, reason: string, comment?: string) {
    const userId = requireUserId()
    const input = {userId, elementIds: [elementId], reason, comment: comment ?? null}
    await mutateOnce(ReportManyElementDocument, {input})
  }

  async recordImpressions() {}

  async recordView(elementId: string) {
    addToHistory('views', elementId)
  }

  async recordEvent({eventType, elementId}: ElementEvent) {
    if (eventType === 'ELEMENT_DOWNLOADED') addToHistory('downloads', elementId)
  }
}

function connectionsPage<Item>(list: Item[], cursor: string | null) {
  const page = pageFromOffset(list, cursor, CONNECTIONS_PAGE_SIZE)
  return after(LATENCY_MS, {...page, total: list.length})
}
