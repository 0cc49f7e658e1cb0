import {useCallback, useEffect, useMemo, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {elementViewerRouteParams, useOpenElementViewer} from '@/features/viewer'
import {Routes} from '@/platform/routes'
import {useOpenPage} from '@/platform/useOpenPage'
import {ProfileCollectionGrid} from './grids/ProfileCollectionGrid'
import {ProfileElementGrid} from './grids/ProfileElementGrid'
import type {ProfileContent} from './ProfilePages'

/** Placeholder: first pages only, never refreshed, and no word about failures. */
export function useProfileOutline(userId: string | undefined) {
  const {t} = useTranslation()
  const openPage = useOpenPage()
  const [profile, setProfile] = useState<ProfileDetails | null>(null)
  const [elements, setElements] = useState<readonly ElementTileItem[]>([])
  const [collections, setCollections] = useState<readonly ClusterSummary[]>([])

  useEffect(() => {
    const ignore = () => {}
    repositories.profile.getProfile(userId).then(setProfile, ignore)
    repositories.profile.getElements(userId, null).then(({items}) => setElements(items), ignore)
    repositories.profile.getCollections(userId).then(setCollections, ignore)
  }, [userId])

  const {openById} = useOpenElementViewer({
    elements,
    onNavigate: opening => openPage(Routes.ELEMENTS_VIEWER, elementViewerRouteParams(opening)),
  })
  const openElement = useCallback(({id}: ElementTileItem) => openById(id), [openById])
  const openCollection = useCallback(
    ({id}: ClusterSummary) => openPage(Routes.USER_CLUSTER_ROOT, {clusterId: id}),
    [openPage],
  )

  return useMemo(() => {
    const content: ProfileContent = {
      tabs: [
        {key: 'elements', title: t('common.elements'), badge: `${elements.length}`},
        {key: 'collections', title: t('common.clusters'), badge: `${collections.length}`},
      ],
      renderWorks: list => (
        <ProfileElementGrid {...list} elements={elements} onElementPress={openElement} />
      ),
      renderCollections: list => (
        <ProfileCollectionGrid
          {...list}
          collections={collections}
          onCollectionPress={openCollection}
        />
      ),
      isRefreshing: false,
      onRefresh() {},
    }
    return {profile, content}
  }, [profile, elements, collections, openElement, openCollection, t])
}
