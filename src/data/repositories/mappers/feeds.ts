import type {ElementTileItem} from '../records/elements'
import type {FollowingFeedItem, LandingProfile} from '../records/feeds'
import type {CursorPage} from '../records/pages'
import {mapElementTile, type ElementTileAnswer} from './elements'
import {coverOf, type CoveredAnswer} from './images'
import {mapReadable} from './mapReadable'
import type {Maybe} from './maybe'
import {toPage, type ListAnswer} from './pages'
import {mapUserSummary, type UserAnswer} from './users'

export type FollowingEntryAnswer = {
  startedAt: string
  collaborator: UserAnswer
  cluster?: Maybe<
    CoveredAnswer & {id: string; name: string; isPublicElementsCluster?: Maybe<boolean>}
  >
  elementTiles?: Maybe<readonly ElementTileAnswer[]>
}

export function mapForYouPage(answer: {
  forYou?: Maybe<ListAnswer<{element: ElementTileAnswer}>>
}): CursorPage<ElementTileItem> {
  return toPage(answer.forYou, ({element}) => mapElementTile(element))
}

export function mapFollowingPage(answer: {
  followingFeed?: Maybe<ListAnswer<FollowingEntryAnswer>>
}): CursorPage<FollowingFeedItem> {
  return toPage(answer.followingFeed, mapFollowingEntry)
}

function mapFollowingEntry(entry: FollowingEntryAnswer): FollowingFeedItem {
  const {collaborator, startedAt} = entry
  const elements = mapReadable(entry.elementTiles, mapElementTile)
  return {
    id: `${collaborator.id}-${startedAt}`,
    user: mapUserSummary(collaborator),
    createdAt: startedAt,
    target: targetOf(entry, elements),
    elements,
  }
}

/** What was saved into nobody's collection stands on the user's own profile. */
function targetOf(
  {cluster}: FollowingEntryAnswer,
  [firstElement]: ElementTileItem[],
): FollowingFeedItem['target'] {
  if (!cluster || cluster.isPublicElementsCluster) return {type: 'profile'}
  const cover = coverOf(cluster) ?? firstElement?.image
  return {
    type: 'cluster',
    cluster: {id: cluster.id, name: cluster.name, ...(cover === undefined ? {} : {cover})},
  }
}

export function mapLandingProfile({
  me,
}: {
  me: {createdAt?: Maybe<string>; statistics?: Maybe<{numberOfElements?: Maybe<number>}>}
}): LandingProfile {
  return {
    numberOfElements: me.statistics?.numberOfElements ?? 0,
    userCreatedAt: me.createdAt ?? null,
  }
}

/** Asks for one item: whether anything is unread shows in the newest. */
export function activityUnreadVariables(ownerId: string) {
  return {filters: {ownerId}, meta: {pageSize: 1}}
}

export function mapActivityUnread(answer: {
  activityFeed?: Maybe<{items?: Maybe<readonly {isRead?: Maybe<boolean>}[]>}>
}): boolean {
  return (answer.activityFeed?.items ?? []).some(({isRead}) => isRead === false)
}
