// All lengths in points.

/** How much of the window the similar elements below may show, as a hint that they are there. */
const ELEMENT_VIEWER_PEEK_RATIO = 0.01
/** Of the row above the media; elements without one leave as much free, so that all line up. */
export const META_ROW_SPACE = 34
const MEDIA_RESERVE = 88
const PAGE_DOT_RESERVE = 12

export function getElementViewerHeight(
  windowHeight: number,
  topInset: number,
  headerHeight: number,
): number {
  return windowHeight - topInset - headerHeight - windowHeight * ELEMENT_VIEWER_PEEK_RATIO
}

type MediaRoom = {
  viewerHeight: number
  bottomOverlayClearance: number
  topInset: number
  hasPageIndicator: boolean
  /** For windows too low for all that stands around the media. */
  fallbackMaxHeight: number
}

export function getMaxMediaHeight(room: MediaRoom): number {
  const height =
    room.viewerHeight -
    room.bottomOverlayClearance -
    META_ROW_SPACE -
    MEDIA_RESERVE -
    (room.hasPageIndicator ? PAGE_DOT_RESERVE : 0) -
    room.topInset
  return height > 0 ? height : room.fallbackMaxHeight
}

function getContainFittedSize(width: number, height: number, aspectRatio: number) {
  const widthAtFullHeight = height * aspectRatio
  return widthAtFullHeight <= width
    ? {width: widthAtFullHeight, height}
    : {width, height: width / aspectRatio}
}

/** Media either fill the width, at the price of a little cropping, or keep clear of both edges. */
export function getSnappedContainFittedSize(
  width: number,
  height: number,
  aspectRatio: number,
  snapInset: number,
) {
  const fitted = getContainFittedSize(width, height, aspectRatio)
  const innerWidth = Math.max(width - 2 * snapInset, 0)
  if (fitted.width >= width || fitted.width <= innerWidth) return fitted
  const isNearerToFullWidth = width - fitted.width <= fitted.width - innerWidth
  return isNearerToFullWidth
    ? {width, height}
    : {width: innerWidth, height: innerWidth / aspectRatio}
}
