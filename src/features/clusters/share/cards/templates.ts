import type {ScaledSize} from 'react-native'
import type {EdgeInsets} from 'react-native-safe-area-context'
import {fitInto, type Rect, type Size} from '@/platform/geometry'

export type ClusterShareTemplate =
  | 'branded_fullscreen'
  | 'branded_seeded'
  | 'branded_centered'
  | 'unbranded_fullscreen'

/** In the order of the sheet's pages. */
export const CLUSTER_SHARE_TEMPLATES: readonly ClusterShareTemplate[] = [
  'branded_fullscreen',
  'branded_seeded',
  'branded_centered',
  'unbranded_fullscreen',
]

/** Of the labels below the sheet's buttons, which grow with the user's text. */
const LABEL_HEIGHT = 16

/** Sheets span the window on phones, but not on tablets. */
const WIDEST_SHEET = 640

/** As large as the window allows above the sheet's buttons. Also the size of the saved picture. */
export function previewSize({width, height, fontScale}: ScaledSize, insets: EdgeInsets): Size {
  const buttonsHeight = 152 + LABEL_HEIGHT * (fontScale - 1)
  return {
    width: Math.min(width, WIDEST_SHEET) - 42,
    height: height - insets.top - insets.bottom - buttonsHeight,
  }
}

const IMAGE_MARGIN = 56
const GAP_ABOVE_IMAGE = 44
const GAP_BELOW_IMAGE = 56
const LEAST_MARGIN = 8

/** A column in the middle of the card: the "Found on" pill, a square picture, the owner. */
export function getCenteredTemplateRects({width, height}: Size, pillHeight: number) {
  const pillsHeight = pillHeight + GAP_ABOVE_IMAGE + GAP_BELOW_IMAGE + pillHeight
  // Unfolded phones are hardly higher than wide. In still lower windows, the picture matters more.
  const room = Math.max(height - pillsHeight - 2 * LEAST_MARGIN, height / 2)
  const side = Math.min(width - 2 * IMAGE_MARGIN, room)
  const foundOnY = (height - pillsHeight - side) / 2
  const imageY = foundOnY + pillHeight + GAP_ABOVE_IMAGE
  return {
    foundOnY,
    image: {x: (width - side) / 2, y: imageY, width: side, height: side},
    ownerY: imageY + side + GAP_BELOW_IMAGE,
  }
}

/** The whole picture, as large as it fits into the middle of the frame. */
export function getAspectFitRect(image: Size, frame: Rect): Rect {
  const {width, height} = fitInto(frame, image)
  return {
    x: frame.x + (frame.width - width) / 2,
    y: frame.y + (frame.height - height) / 2,
    width,
    height,
  }
}
