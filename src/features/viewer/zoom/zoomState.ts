import {type ReactNode, useState} from 'react'
import {makeMutable, useAnimatedReaction} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {createStore} from '@/platform/createStore'
import type {Rect} from '@/platform/geometry'

// One zoom at a time in the whole app. All of these live on the UI thread.

/** Where on the screen the pinched picture has its place. */
export const zoomOverlayState = makeMutable<Rect | null>(null)
/** The only picture that may leave its page; one of several has its page's number behind a colon. */
export const activeElementId = makeMutable<string | null>(null)
/** The overlay has drawn its copy of the picture, which is invisible at first. */
export const isOverlayDrawn = makeMutable(false)
/** The overlay shows the picture, and its page hides it. */
export const shouldTeleport = makeMutable(false)
/** Two fingers hold a picture, or it glides back. */
export const zoomGestureActive = makeMutable(false)
export const zoomScale = makeMutable(1)
export const zoomTranslateX = makeMutable(0)
export const zoomTranslateY = makeMutable(0)

export function isZooming(): boolean {
  'worklet'
  return zoomGestureActive.get() || shouldTeleport.get()
}

/** For what the script has to stop during a zoom. It learns of it a moment late. */
export function useZoomBlocked(): boolean {
  const [isBlocked, setBlocked] = useState(false)
  useAnimatedReaction(isZooming, (isZoomingNow, before) => {
    if (isZoomingNow !== (before ?? false)) scheduleOnRN(setBlocked, isZoomingNow)
  })
  return isBlocked
}

const useOverlay = createStore((): {content: ReactNode} => ({content: null}))

export function setZoomOverlayContent(content: ReactNode) {
  useOverlay.setState({content})
}

export function useZoomOverlayContent(): ReactNode {
  return useOverlay(({content}) => content)
}
