import {useMemo} from 'react'
import {elementViewerRouteParams, type ViewerOpening} from '@/features/viewer'
import {Routes} from '@/platform/routes'
import {useOpenPage} from '@/platform/useOpenPage'

/** Where posts lead from the calling screen. Always the same functions. */
export function usePostPages() {
  const openPage = useOpenPage()
  return useMemo(
    () => ({
      onOpenViewer: (opening: ViewerOpening) =>
        openPage(Routes.ELEMENTS_VIEWER, elementViewerRouteParams(opening)),
      onOpenProfile: (userId: string) => openPage(Routes.PROFILE, {userId}),
    }),
    [openPage],
  )
}
