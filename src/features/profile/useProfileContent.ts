import {useMemo, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {useArrangedElements} from '@/features/clusters'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {useIsInFront} from '@/platform/pages/useIsInFront'
import {useSteadyCallbacks} from '@/platform/useSteadyCallback'
import {useOpenInViewer} from '@/ui/opening'
import type {CollectionGridProps} from './grids/ProfileCollectionGrid'
import type {ElementGridProps} from './grids/ProfileElementGrid'
import {WORKS_PAGE} from './header/useProfileHeader'
import type {useProfileLists} from './lists/useProfileLists'
import {useOrganizeMode} from './organize/useOrganizeMode'
import type {ProfileOverlay} from './overlays/profileOverlay'
import type {ProfileContent} from './ProfilePages'

type Options = {
  profile: ProfileDetails | null
  ownerId: string | undefined
  isMyProfile: boolean
  lists: ReturnType<typeof useProfileLists>
  isLocked: boolean
  viewerSource?: ElementViewerSource
  onOpenCollection: (collection: ClusterSummary) => void
  onOpenOverlay: (overlay: ProfileOverlay) => void
}

/** The two pages of a profile, and what a press there does. It changes only with what they show. */
export function useProfileContent({
  profile,
  ownerId,
  isMyProfile,
  lists: {works, clusters, isRefreshing, refreshAll, pullRefresh},
  isLocked,
  viewerSource,
  onOpenCollection,
  onOpenOverlay,
}: Options) {
  const {t} = useTranslation()
  const [activePage, setActivePage] = useState(WORKS_PAGE)
  const areWorksSeen = useIsInFront() && activePage === WORKS_PAGE

  const {arranged: elements, reorder} = useArrangedElements({
    elements: works.elements,
    sendMove: (orderedIds, move) => repositories.profile.reorderElements(orderedIds, move),
    refresh: () => void refreshAll(),
  })
  const source = isMyProfile ? INTERACTION_SOURCE.ProfileOwn : INTERACTION_SOURCE.ProfileOther
  const openElement = useOpenInViewer({
    elements,
    loadMore: works.fetchMore,
    hasMore: works.hasNextPage,
    userInteractionSource: source,
    interactionContextId: ownerId,
    source: viewerSource,
  })
  const on = useSteadyCallbacks({
    refresh: pullRefresh,
    reorder,
    openCollection: onOpenCollection,
    openCollectionMenu: (menuOf: ClusterSummary) => onOpenOverlay({menuOf}),
    addWork: () => onOpenOverlay('create'),
    createCollection: () => onOpenOverlay('newCollection'),
  })
  const organizing = useOrganizeMode({isShown: areWorksSeen, onReorder: on.reorder})
  const {selection} = organizing

  const areWorksMissing = works.error !== undefined && elements.length === 0
  const worksGrid = useMemo<ElementGridProps>(
    () => ({
      elements,
      loaded: works.hasResolvedFirstPage,
      onRetry: areWorksMissing ? works.refresh : undefined,
      onEndReached: works.fetchMore,
      onElementPress: openElement,
      interaction: {source, contextId: ownerId, enabled: areWorksSeen},
      own: isMyProfile ? {selection, onAddWork: on.addWork} : undefined,
    }),
    [
      elements,
      works.hasResolvedFirstPage,
      areWorksMissing,
      works.refresh,
      works.fetchMore,
      openElement,
      on,
      source,
      ownerId,
      areWorksSeen,
      isMyProfile,
      selection,
    ],
  )

  const {collections} = clusters
  const areCollectionsMissing = clusters.error !== undefined && collections.length === 0
  const collectionsGrid = useMemo<CollectionGridProps>(
    () => ({
      collections,
      loaded: clusters.hasResolvedFirstPage,
      onRetry: areCollectionsMissing ? clusters.refresh : undefined,
      onEndReached: clusters.fetchMore,
      onCollectionPress: on.openCollection,
      onCollectionLongPress: isMyProfile ? on.openCollectionMenu : undefined,
      onCreatePress: isMyProfile ? on.createCollection : undefined,
    }),
    [
      collections,
      clusters.hasResolvedFirstPage,
      areCollectionsMissing,
      clusters.refresh,
      clusters.fetchMore,
      on,
      isMyProfile,
    ],
  )

  const content = useMemo<ProfileContent>(
    () => ({
      tabs: [
        {key: 'works', title: t('common.profile'), badge: works.totalCount?.toString()},
        {
          key: 'collections',
          title: t('common.clusters'),
          badge: profile?.collectionCount.toString(),
        },
      ],
      works: worksGrid,
      collections: collectionsGrid,
      activePage,
      onPageChange: setActivePage,
      isLocked,
      isRefreshing,
      onRefresh: on.refresh,
    }),
    [
      t,
      works.totalCount,
      profile?.collectionCount,
      worksGrid,
      collectionsGrid,
      activePage,
      isLocked,
      isRefreshing,
      on,
    ],
  )
  return {content, elements, organizing}
}
