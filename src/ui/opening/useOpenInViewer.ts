import {useCallback} from 'react'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {elementViewerRouteParams} from './openElementViewer'
import {type OpenElementViewerOptions, useOpenElementViewer} from './useOpenElementViewer'

/** Opens an element of the calling page's list in a viewer above. Always the same function. */
export function useOpenInViewer(list: Omit<OpenElementViewerOptions, 'onNavigate'>) {
  const openPage = useOpenPage()
  const {openById} = useOpenElementViewer({
    ...list,
    onNavigate: opening => openPage(Routes.ELEMENTS_VIEWER, elementViewerRouteParams(opening)),
  })
  return useCallback(
    ({id}: {id: string}, options?: {openComments?: boolean}) => openById(id, options),
    [openById],
  )
}
