import {ApiError} from '@/data/client/apiError'
import {gql, mutateOnce} from '@/data/client/requests'
import {
  DeleteElementsDocument,
  DislikeElementDocument,
  ElementGroupMembersDocument,
  ReportManyElementDocument,
  SetElementSourceUrlDocument,
  SimilarElementsDocument,
} from '@/data/operations/elements'
import {
  RecordElementEventDocument,
  RecordImpressionsDocument,
  ViewElementDocument,
} from '@/data/operations/impressions'
import {takeTurns} from '@/platform/takeTurns'
import type {ElementRepository} from '../contracts/ElementRepository'
import {fetchElementDetails} from '../elementDetails'
import {DEFAULT_LIST_PAGE_SIZE} from '../listSizes'
import {applyElementGroup} from '../mappers/elementDetails'
import {mapElementTile} from '../mappers/elements'
import {META, toPage} from '../mappers/pages'
import type {ConnectedCluster} from '../records/clusters'
import type {
  ElementConnectionsPage,
  ElementCreateItem,
  ElementCreateTarget,
  ElementEvent,
  ImpressionRecord,
} from '../records/elements'
import type {UserConnection} from '../records/users'
import {requireUserId, useSessionStore} from '../session/sessionStore'
import {createElements} from './createElements'
import {requireSuccess} from './outcome'

/**
 * Nobody waits for records of views, and phones send five requests at a time: on a slow line, those of
 * all pictures swiped past would hold up the words of the one in view.
 */
const viewsInTurn = takeTurns()
const eventsInTurn = takeTurns()

export class ApiElementRepository implements ElementRepository {
  async getElement(elementId: string) {
    const [details, group] = await Promise.all([
      fetchElementDetails(gql, elementId, requireUserId()),
      // Without its group the element is still worth showing.
      gql(ElementGroupMembersDocument, {id: elementId}).catch(() => null),
    ])
    return applyElementGroup(details, group)
  }

  async getRelated(elementId: string, cursor: string | null, pageSize = DEFAULT_LIST_PAGE_SIZE) {
    const {similarElementsV2} = await gql(SimilarElementsDocument, {
      elementIds: [elementId],
      meta: META(pageSize, cursor),
      viewerId: requireUserId(),
    })
    return toPage(similarElementsV2, mapElementTile)
  }

  async deleteElement(elementId: string) {
    const variables = {userId: requireUserId(), elementIds: [elementId]}
    const {element} = await mutateOnce(DeleteElementsDocument, variables)
    requireSuccess(element?.deleteElements, 'deleteElements')
  }

  async dislike(elementId: string) {
    const input = {elementId, userId: requireUserId()}
    const {element} = await gql(DislikeElementDocument, {input})
    requireSuccess(element?.dislike, 'dislike')
  }

  async setSourceUrl(elementId: string, url: string) {
    const {element} = await gql(SetElementSourceUrlDocument, {input: {elementId, url}})
    requireSuccess(element?.setSourceUrl, 'setSourceUrl')
  }

  getConnectionProfiles(
    _elementId: string,
    _cursor: string | null,
  ): Promise<ElementConnectionsPage<UserConnection>> {
    return noConnectionPanel()
  }

  getConnectionClusters(
    _elementId: string,
    _cursor: string | null,
  ): Promise<ElementConnectionsPage<ConnectedCluster>> {
    return noConnectionPanel()
  }

  async report(elementId: string, reason: string, comment?: string) {
    const userId = requireUserId()
    const input = {userId, elementIds: [elementId], reason, comment: comment ?? null}
    const {element} = await gql(ReportManyElementDocument, {input})
    requireSuccess(element?.reportMany, 'reportMany')
  }

  async create(target: ElementCreateTarget, items: ElementCreateItem[]) {
    const clusterId = target.type === 'cluster' ? target.clusterId : null
    return createElements({userId: requireUserId(), clusterId}, items)
  }

  async recordImpressions(impressions: ImpressionRecord[]) {
    if (impressions.length) await gql(RecordImpressionsDocument, {input: {impressions}})
  }

  async recordView(
    elementId: string,
    userInteractionSource: string,
    slateId: string | null,
    contextId: string | null,
  ) {
    const place = {userInteractionSource, slateId, contextId}
    const input = {userId: requireUserId(), elementIds: [elementId], ...place}
    await viewsInTurn(async () => {
      if (isSignedIn(input)) await gql(ViewElementDocument, {input})
    })
  }

  async recordEvent(event: ElementEvent) {
    const input = {...event, userId: requireUserId()}
    await eventsInTurn(async () => {
      if (isSignedIn(input)) await gql(RecordElementEventDocument, {input})
    })
  }
}

/** Whoever has left meanwhile must not be spoken for by the next user. */
function isSignedIn({userId}: {userId: string}): boolean {
  return userId === useSessionStore.getState().user?.id
}

async function noConnectionPanel(): Promise<never> {
  throw new ApiError('元素连接面板：API 数据源未实现', 'not-supported')
}
