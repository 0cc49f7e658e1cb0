import {queryOnce} from '@/data/client/requests'
import {ApiElementRepository} from '@/data/repositories/api/ApiElementRepository'
import {fetchElementDetails} from '@/data/repositories/elementDetails'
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

export class MockElementRepository extends ApiElementRepository {
  override async getElement(elementId: string) {
    return fetchElementDetails(queryOnce, elementId, requireUserId())
  }

  override async create(target: ElementCreateTarget, items: ElementCreateItem[]) {
    const tiles = await createMockElements(requireUserId(), target, items)
    if (items.every(({kind}) => kind === 'media')) await wait(LATENCY_MS)
    return tiles
  }

  override async getConnectionProfiles(elementId: string, cursor: string | null) {
    return connectionsPage(mockConnectionProfiles(elementId), cursor)
  }

  override async getConnectionClusters(elementId: string, cursor: string | null) {
    const clusters = mockConnectionClusters(elementId).map(({ownerId: _ownerId, ...row}) => row)
    return connectionsPage(clusters, cursor)
  }

  override async dislike() {
    await wait(LATENCY_MS)
  }

  override async recordImpressions() {}

  override async recordView(elementId: string) {
    addToHistory('views', elementId)
  }

  override async recordEvent({eventType, elementId}: ElementEvent) {
    if (eventType === 'ELEMENT_DOWNLOADED') addToHistory('downloads', elementId)
  }
}

function connectionsPage<Item>(list: Item[], cursor: string | null) {
  const page = pageFromOffset(list, cursor, CONNECTIONS_PAGE_SIZE)
  return after(LATENCY_MS, {...page, total: list.length})
}
