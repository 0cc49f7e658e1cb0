import type {UpdaterCache} from '../config'
import {makeFieldKey} from '../keys'
import {asId, asNumber, asRecord, asText, inputOf, type Input} from './input'
import {changeStatistics} from './lists'
import {changeProfileLists, publicElementsClusterId} from './profileLists'

/** Puts a note or a link that was created onto the profile among the elements shown there. */
export function updateProfileQueriesForCreatedElement(
  cache: UpdaterCache,
  variables: unknown,
  result: unknown,
) {
  const input = inputOf(variables)
  const userId = asId(input.userId) ?? asId(asRecord(variables).userId)
  const created = asRecord(result)
  const id = asId(created.id)
  if (!userId || !id) return
  // What is made for no certain collection goes onto the profile.
  const profileClusterId = publicElementsClusterId(cache, userId)
  const clusterId = asId(input.clusterId) ?? profileClusterId
  if (clusterId !== profileClusterId) return

  const link = asText(input.sourceUrl)
  const text = asText(input.text)
  if (link === undefined && text === undefined) return

  const typename = link === undefined ? 'TextElementTile' : 'WebsiteElementTile'
  const key = `${typename}:${id}`
  cache.writeEntityByKey(key, {
    ...commonFields(cache, userId, created),
    ...(link === undefined ? {contentType: 'NOTE', text} : linkFields(created)),
    id,
    originalClusterId: clusterId ?? null,
    source: sourceOf(link ?? asText(created.sourceUrl) ?? asText(created.url), created),
  })

  changeProfileLists(cache, userId, (items, origin) => {
    if (origin === 'SAVED' || items.some(({__ref}) => __ref === key)) return undefined
    return {items: [{__ref: key}, ...items], countChange: 1}
  })
  changeStatistics(cache, userId, 'numberOfElements', 1)
}

/** Lists read all of these; what the service did not tell is null. */
function commonFields(cache: UpdaterCache, userId: string, created: Input) {
  const caption = asRecord(created.generatedCaption)
  const connections = asRecord(asRecord(created.userContext).connections)
  const count = Math.max(1, asNumber(asRecord(connections.meta).count) ?? 1)
  const avatarUrl = asText(cache.readFieldByKey(`UserPublicProfile:${userId}`, 'avatarUrl'))
  return {
    slateId: null,
    shareUrl: null,
    contentAccessibility: null,
    product: null,
    owner: {
      __typename: 'UserPublicProfile',
      id: userId,
      avatarUrl: avatarUrl ?? null,
      verifiedProfile: null,
    },
    createdAt: asText(created.createdAt) ?? null,
    isConnectedToCluster: true,
    isFeatured: false,
    isReadyToShow: created.isReady === true,
    ownerId: asId(created.ownerId) ?? null,
    processingState: asText(created.processingState) ?? null,
    generatedCaption: created.generatedCaption
      ? {__typename: 'ElementCaption', text: asText(caption.text) ?? null}
      : null,
    [makeFieldKey('userContext', {userId})]: {
      __typename: 'ElementUserContext',
      isPublicElement: true,
      connections: {__typename: 'ConnectionList', meta: {__typename: 'ListMetadata', count}},
    },
  }
}

function linkFields(created: Input) {
  const image = asRecord(created.image)
  const url = asText(image.url)
  return {
    contentType: 'LINK',
    articleTitle: null,
    articleDescription: null,
    media:
      url === undefined
        ? null
        : {
            __typename: 'StaticImage',
            aiGenerated: typeof created.aiGenerated === 'boolean' ? created.aiGenerated : null,
            notSafeForWorkStatus: asText(created.notSafeForWorkStatus) ?? null,
            url,
            width: asNumber(image.width) ?? null,
            height: asNumber(image.height) ?? null,
            blurHash: asText(image.hash) ?? null,
          },
  }
}

function sourceOf(url: string | undefined, created: Input) {
  if (url === undefined) return null
  return {
    __typename: 'ElementSource',
    sourceUrl: url,
    url,
    title: null,
    description: null,
    isEditable: created.isUrlEditable === true,
    isPublicDomain: false,
    author: null,
  }
}
