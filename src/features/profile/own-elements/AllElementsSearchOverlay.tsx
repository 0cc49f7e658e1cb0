import type {ReactNode} from 'react'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {FeedErrorState} from '@/ui/feed'
import {SearchOverlay} from '@/ui/scoped-search'
import {FoundElements, isReloading} from '../search/FoundElements'
import {useProfileSearchElements} from '../search/useProfileSearchElements'

type AllElementsSearchOverlayProps = {
  /** What was found stays while it is not. */
  visible: boolean
  searchTerm: string
  viewerSource: ElementViewerSource
  emptyView: ReactNode
}

/** Covers all elements with those that were searched for. */
export function AllElementsSearchOverlay({
  visible,
  searchTerm,
  viewerSource,
  emptyView,
}: AllElementsSearchOverlayProps) {
  const search = useProfileSearchElements({userId: useCurrentUser()?.id, searchTerm})
  const {elements, error, hasResolvedFirstPage} = search

  return (
    <SearchOverlay visible={visible}>
      {elements.length > 0 || isReloading(search) ? (
        <FoundElements search={search} columnCount={2} viewerSource={viewerSource} />
      ) : error ? (
        <FeedErrorState onRetry={search.refresh} />
      ) : hasResolvedFirstPage ? (
        emptyView
      ) : null}
    </SearchOverlay>
  )
}
