import {useTranslation} from 'react-i18next'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import type {ProfileSearchFilters} from '@/data/repositories/records/users'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {FeedErrorState, FeedMessage} from '@/ui/feed'
import {FoundCollections} from './FoundCollections'
import {FoundElements} from './FoundElements'
import {useProfileSearchClusters} from './useProfileSearchClusters'
import {useProfileSearchElements} from './useProfileSearchElements'

type ProfileSearchResultsProps = {
  userId: string
  username: string
  /** Empty until something was searched for. */
  searchTerm: string
  filters: ProfileSearchFilters
  onCollectionPress: (collection: ClusterSummary) => void
  viewerSource?: ElementViewerSource
}

/** Collections and elements of one profile; those of one kind alone if the others fail to come. */
export function ProfileSearchResults({
  userId,
  username,
  searchTerm,
  filters,
  onCollectionPress,
  viewerSource,
}: ProfileSearchResultsProps) {
  const {t} = useTranslation()
  const clusters = useProfileSearchClusters({userId, searchTerm})
  const search = useProfileSearchElements({userId, searchTerm, filters})
  const {collections} = clusters
  const {elements} = search

  if (!searchTerm) {
    if (!username) return null
    return (
      <FeedMessage
        title={t('profile.searchContextualEmptyTitle', {profile: `@${username}`})}
        subtitle={t('profile.searchContextualEmptyHint')}
      />
    )
  }
  const areElementsReady = isResolved(search) || elements.length > 0
  if (!isResolved(clusters) || !areElementsReady) return null

  if (collections.length === 0 && elements.length === 0) {
    const retry = () => {
      clusters.refresh()
      search.refresh()
    }
    if (search.error) return <FeedErrorState onRetry={retry} />
    return (
      <FeedMessage
        title={t('profile.searchElementsEmptyTitle')}
        subtitle={t('profile.searchElementsEmptyHint')}
      />
    )
  }
  return (
    <FoundElements
      search={search}
      columnCount={3}
      header={
        <FoundCollections
          collections={collections}
          hasElements={elements.length > 0}
          onPress={onCollectionPress}
        />
      }
      viewerSource={viewerSource}
    />
  )
}

/** A list that failed has nothing more to wait for. */
function isResolved({
  hasResolvedFirstPage,
  error,
}: {
  hasResolvedFirstPage: boolean
  error: unknown
}): boolean {
  return hasResolvedFirstPage || error !== undefined
}
