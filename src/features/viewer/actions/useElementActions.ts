import {useTranslation} from 'react-i18next'
import type {
  ElementDetails,
  ElementEvent,
  ElementTileItem,
} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import {ELEMENT_URL_BASE} from '@/platform/outside/webLinks'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {copyLink, shareLink, useToastStore} from '@/ui/feedback'
import {createCanvasEntryHandoff, feedElementFromDetails, type ViewerElement} from '@/ui/opening'
import {saveToCameraRoll} from '@/ui/photos'
import type {ViewedFrom} from '../useViewer'
import {activeElementId} from '../zoom/zoomState'

export type ViewedElement = {
  tile: ViewerElement
  /** Missing until they have come. */
  details: ElementDetails | undefined
  viewedFrom: ViewedFrom
}

/** What anybody can do with the element on screen; each tells the user how it went. */
export function useElementActions({tile, details, viewedFrom}: ViewedElement) {
  const {t} = useTranslation()
  const openPage = useOpenPage()
  const {id} = tile
  const link = ELEMENT_URL_BASE + id

  async function record(eventType: ElementEvent['eventType']) {
    const {source, slateId, contextId} = viewedFrom
    const place = {userInteractionSource: source, slateId, contextId}
    await repositories.element.recordEvent({elementId: id, eventType, ...place}).catch(() => {})
  }

  async function share() {
    // Who closes the phone's sheet needs no message about it.
    await shareLink(link).catch(() => {})
    await record('ELEMENT_SHARED')
  }

  async function copy() {
    await copyLink(link).catch(() => {})
    await record('ELEMENT_LINK_COPIED')
  }

  async function download({text, images}: ElementDetails) {
    const isInView = (page: number) => activeElementId.get() === `${id}:${page}`
    const picture = images.find((_, page) => isInView(page)) ?? images[0]
    await saveToCameraRoll(text ? null : picture, t)
    await record('ELEMENT_DOWNLOADED')
  }

  function openCanvas(seedElement: ElementTileItem) {
    const handoffId = createCanvasEntryHandoff({elements: [seedElement], seedElement})
    const requestAt = Date.now()
    openPage('InfiniteCanvas', {source: 'element', elementId: id, handoffId, requestAt})
  }

  async function dislike() {
    const {showSuccess, showError} = useToastStore.getState()
    try {
      await repositories.element.dislike(id)
      showSuccess({text: t('toast.feedbackReceived')})
    } catch {
      showError({text: t('errors.pleaseTryAgain')})
    }
  }

  const seed = isWholeTile(tile) ? tile : details && feedElementFromDetails(details)
  return {
    share: () => void share(),
    copy: () => void copy(),
    /** Null while it is not known what to download. */
    download: details ? () => void download(details) : null,
    /** Null while there is nothing to lay out. */
    openCanvas: seed ? () => openCanvas(seed) : null,
    dislike: () => void dislike(),
  }
}

function isWholeTile(element: ViewerElement): element is ElementTileItem {
  return element.image !== undefined && element.aspectRatio !== undefined
}
