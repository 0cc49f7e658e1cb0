import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {elementViewerRouteParams, openElementViewerFromList, useOpenCollection} from '@/ui/opening'
import type {ActivityEntry} from './activityEntry'

/** Leads to the person, the collection or the element that an activity is about. */
export function useOpenActivity() {
  const openPage = useOpenPage()
  const openCollection = useOpenCollection()

  return (entry: ActivityEntry) => {
    const {pressTarget, userId} = entry
    if (pressTarget === 'user' && userId) openPage(Routes.PROFILE, {userId})
    if (entry.kind === 'suggestion') return

    const {clusterId, clusterName, elementId, element, openComments} = entry
    if (pressTarget === 'cluster' && clusterId) openCollection({id: clusterId, name: clusterName})
    if (pressTarget === 'element' && elementId) {
      openElementViewerFromList({...element, id: elementId}, null, opening =>
        openPage(
          Routes.ELEMENTS_VIEWER,
          elementViewerRouteParams({...opening, ...(openComments && {openComments})}),
        ),
      )
    }
  }
}
