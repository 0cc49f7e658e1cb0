import {useNavigation} from '@react-navigation/native'
import {useCallback} from 'react'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {elementViewerRouteParams} from './openElementViewer'
import {type OpenElementViewerOptions, useOpenElementViewer} from './useOpenElementViewer'

/** Opens an element of the calling page's list in a viewer above. Always the same function. */
export function useOpenInViewer(list: Omit<OpenElementViewerOptions, 'onNavigate'>) {
  const navigation = useNavigation()
  const openPage = useOpenPage()
  const {openById} = useOpenElementViewer({
    ...list,
    onNavigate: opening => openPage(Routes.ELEMENTS_VIEWER, elementViewerRouteParams(opening)),
  })
  return useCallback(
    ({id}: {id: string}, options?: {openComments?: boolean}) => {
      // A second quick tap would begin a viewer that nobody sees, and the list go on in that one.
      if (navigation.isFocused()) openById(id, options)
    },
    [navigation, openById],
  )
}
