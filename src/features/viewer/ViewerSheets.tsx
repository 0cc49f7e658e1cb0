import {useElementMoveLongPress, MoveToClusterSheet} from '@/features/clusters'
import {shareText} from '@/platform/sharing'
import {useOpenPage} from '@/platform/useOpenPage'
import {ELEMENT_URL_BASE} from '@/platform/webLinks'
import {useActAfterClose} from '@/ui/sheets'
import {ElementConnectionsSheet} from './comments/connections/ElementConnectionsSheet'
import {ElementInteractionSheet} from './comments/ElementInteractionSheet'
import type {ViewerElement} from './opening/elementViewerStore'
import {useShownDetails} from './stage/useShownDetails'
import {useElementBar} from './useElementBar'

export type ViewerSheet = 'comments' | 'connections'

type ViewerSheetsProps = {
  /** The one on screen. */
  tile: ViewerElement
  shownSheet: ViewerSheet | null
  onShowSheet: (sheet: ViewerSheet | null) => void
}

/** Placeholder: downloading, the canvas, the menu and the records of events are still to come. */
export function ViewerSheets({tile, shownSheet, onShowSheet}: ViewerSheetsProps) {
  const {id} = tile
  const {saved = false, ownerId, caption} = useShownDetails(id, tile) ?? {}
  const {openMoveSheet, sheetProps} = useElementMoveLongPress()
  const openPage = useOpenPage()
  const close = () => onShowSheet(null)
  const isConnectionsShown = shownSheet === 'connections'
  const closeAndThen = useActAfterClose(isConnectionsShown, close)

  const actions = {
    saved,
    onSave: () => openMoveSheet(id),
    // Who closes the phone's sheet has not shared, and needs no message about it.
    onShare: () => void shareText(ELEMENT_URL_BASE + id).catch(() => {}),
  }
  useElementBar({...actions, elementId: id, onMore: () => onShowSheet('comments')})

  return (
    <>
      <ElementInteractionSheet
        visible={shownSheet === 'comments'}
        onClose={close}
        elementId={id}
        ownerId={ownerId ?? null}
        caption={caption}
        bar={{...actions, onDownload: null, onCanvas: null, more: []}}
        onOpenProfile={userId => openPage('Profile', {userId})}
      />
      <ElementConnectionsSheet
        visible={isConnectionsShown}
        onClose={close}
        elementId={id}
        ownerId={ownerId}
        onProfilePress={userId => closeAndThen(() => openPage('Profile', {userId}))}
        onClusterPress={clusterId => closeAndThen(() => openPage('UserClusterRoot', {clusterId}))}
      />
      <MoveToClusterSheet {...sheetProps} />
    </>
  )
}
