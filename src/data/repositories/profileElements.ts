import type {RequestPolicy} from '@urql/core'
import {mutateOnce, queryOnce} from '@/data/client/requests'
import {ReorderClusterElementDocument} from '@/data/operations/clusterEdits'
import {MovePublicElementsClusterIdDocument} from '@/data/operations/clusterLists'
import type {VariablesOf} from '@/data/operations/document'
import {EditElementsConnectionsToClustersDocument} from '@/data/operations/elements'
import {requireSuccess} from './api/outcome'
import {attributionInput, type InteractionAttribution} from './interactionSource'
import type {ReorderMove} from './records/clusters'
import {requireUserId} from './session/sessionStore'

// A profile shows the elements of one special collection of its user.

export async function connectElementsToProfile(
  elementIds: string[],
  attribution?: InteractionAttribution,
) {
  const userId = requireUserId()
  const clusterId = await requirePublicElementsClusterId(userId, 'cache-first')
  await editConnections({
    userId,
    elementIds,
    clusterIdsToConnect: [clusterId],
    clusterIdsToDisconnect: [],
    ...attributionInput(attribution),
  })
}

export async function disconnectElementsFromProfile(elementIds: string[]) {
  const userId = requireUserId()
  const clusterId = await requirePublicElementsClusterId(userId, 'network-only')
  await editConnections({
    userId,
    elementIds,
    clusterIdsToConnect: [],
    clusterIdsToDisconnect: [clusterId],
    userInteractionSource: 'UNSPECIFIED',
  })
}

export async function reorderProfileElement({elementId, insertAfterElementId}: ReorderMove) {
  const clusterId = await requirePublicElementsClusterId(requireUserId(), 'cache-first')
  const input = {clusterId, elementId, insertAfterElementId}
  const {cluster} = await mutateOnce(ReorderClusterElementDocument, {input})
  requireSuccess(cluster?.reorderElement, 'reorderElement')
}

async function fetchPublicElementsClusterId(
  userId: string,
  requestPolicy: RequestPolicy = 'cache-first',
): Promise<string | null> {
  const answer = await queryOnce(MovePublicElementsClusterIdDocument, {userId}, requestPolicy)
  return String(answer.userPublicElementsCluster?.id ?? '').trim() || null
}

async function requirePublicElementsClusterId(userId: string, requestPolicy: RequestPolicy) {
  const clusterId = await fetchPublicElementsClusterId(userId, requestPolicy)
  if (!clusterId) throw new Error('Public elements cluster not found')
  return clusterId
}

type ConnectionsInput = VariablesOf<typeof EditElementsConnectionsToClustersDocument>['input']

/** Puts elements into collections and takes them out, in one step. */
export async function editConnections(input: ConnectionsInput) {
  const {element} = await mutateOnce(EditElementsConnectionsToClustersDocument, {input})
  requireSuccess(element?.editElementsConnectionsToClusters, 'editElementsConnectionsToClusters')
}
