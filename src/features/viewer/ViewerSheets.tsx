import {useDeferredValue, useState} from 'react'
import {MoveToClusterSheet, useElementMoveLongPress} from '@/features/clusters'
import {navigate} from '@/platform/pages/navigation'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {useHasSettled} from '@/platform/useHasSettled'
import {useOpenCollection} from '@/ui/opening'
import {useActAfterClose} from '@/ui/sheets'
import {useElementActions} from './actions/useElementActions'
import {useElementMenu} from './actions/useElementMenu'
import {useElementRemoval} from './actions/useElementRemoval'
import {ElementConnectionsSheet} from './comments/connections/ElementConnectionsSheet'
import {ElementInteractionSheet} from './comments/ElementInteractionSheet'
import {markElementSaved, useElementDetails} from './details/elementDetails'
import {ReportSheet} from './report/ReportSheet'
import {useElementBar} from './useElementBar'
import type {Viewer} from './useViewer'

export type ViewerSheet = 'comments' | 'connections' | 'report'

type ViewerSheetsProps = {
  /** What is on screen. */
  viewer: Viewer
  source: ElementViewerSource | undefined
  shownSheet: ViewerSheet | null
  onShowSheet: (sheet: ViewerSheet | null) => void
  /** Set while the element has been scrolled away. */
  scrollToTop: (() => void) | null
}

/** Everything around the element on screen that rises from below, with the bar that it hangs from. */
export function ViewerSheets({
  viewer: {tile, viewedFrom},
  source,
  shownSheet,
  onShowSheet,
  scrollToTop,
}: ViewerSheetsProps) {
  const {id} = tile
  const details = useElementDetails(id)
  // Whatever lies in a list of the user's own is saved, which need not wait for the details.
  const {saved = source !== undefined, ownerId, caption} = details ?? {}
  const {openMoveSheet, sheetProps} = useElementMoveLongPress({
    attribution: viewedFrom,
    onSaved: elementId => markElementSaved(elementId, true),
  })
  const actions = useElementActions({tile, details, viewedFrom})
  const askToRemove = useElementRemoval()
  // Meanwhile the list may lose the element, and the viewer go on to the next.
  const [reportedId, setReportedId] = useState(id)
  const menu = useElementMenu({
    source,
    saved,
    onCopy: actions.copy,
    onDislike: actions.dislike,
    onRemove: () => source && askToRemove(id, source),
    onReport() {
      setReportedId(id)
      onShowSheet('report')
    },
  })
  const openPage = useOpenPage()
  const openCollection = useOpenCollection()
  const close = () => onShowSheet(null)
  const isConnectionsShown = shownSheet === 'connections'
  const closeAndThen = useActAfterClose(isConnectionsShown, close)

  const bar = {saved, onSave: () => openMoveSheet(id), onShare: actions.share}
  useElementBar({...bar, elementId: id, onMore: () => onShowSheet('comments'), scrollToTop})

  const areNeeded = useHasSettled(shownSheet !== null || sheetProps.visible)
  const sheets = areNeeded && (
    <>
      <ElementInteractionSheet
        visible={shownSheet === 'comments'}
        onClose={close}
        elementId={id}
        ownerId={ownerId ?? null}
        caption={caption}
        bar={{...bar, onDownload: actions.download, onCanvas: actions.openCanvas, more: menu}}
        onOpenProfile={userId => openPage('Profile', {userId})}
      />
      <ElementConnectionsSheet
        visible={isConnectionsShown}
        onClose={close}
        elementId={id}
        ownerId={ownerId}
        onProfilePress={userId => closeAndThen(() => openPage('Profile', {userId}))}
        onClusterPress={cluster => closeAndThen(() => openCollection(cluster))}
      />
      <ReportSheet
        visible={shownSheet === 'report'}
        onClose={close}
        elementId={reportedId}
        onOpenContentFiltering={() => navigate('ContentFiltering')}
      />
      <MoveToClusterSheet {...sheetProps} />
    </>
  )
  // The bar always acts on the element on screen. Swipes do not wait for sheets that nobody sees.
  return useDeferredValue(sheets, null)
}
