import {TAB_BAR_HEIGHT_DEFAULT, TAB_BAR_HOME_HEIGHT} from '@/ui/layout'
import {type Bar, getBarMode} from './barMode'

export const BAR_PILL_RADIUS = 99

const BAR_HORIZONTAL_INSET = 20
const TAB_BAR_TABLET_BREAKPOINT = 768
const TABLET_BAR_WIDTH = 258
const TAB_BAR_MAX_WIDTH_PERCENTAGE = 0.85
const TAB_BAR_HEIGHT_MESSAGE = 48
/** Of the cluster and organize bars: two less than the others, whatever the name says. */
const TAB_BAR_HEIGHT_TALL = 60
const TAB_BAR_CLUSTER_USER_WIDTH = 280
const TAB_BAR_CLUSTER_SEE_SIMILAR_WIDTH = 156
const TAB_BAR_CLUSTER_SEE_SIMILAR_HEIGHT = 54
const TAB_BAR_ELEMENT_ACTION_BAR_WIDTH = 162
const TAB_BAR_ELEMENT_SCROLL_TO_TOP_SIZE = 62

/** `messageWidth` is 0 until the first message has been measured. */
export function getBarSize(bar: Bar, windowWidth: number, messageWidth: number) {
  switch (getBarMode(bar)) {
    case 'default':
      return {width: getDefaultBarWidth(windowWidth), height: TAB_BAR_HOME_HEIGHT}
    case 'element': {
      const isButton = Boolean(bar.elementActions?.scrollToTop)
      const width = isButton ? TAB_BAR_ELEMENT_SCROLL_TO_TOP_SIZE : TAB_BAR_ELEMENT_ACTION_BAR_WIDTH
      return {width, height: TAB_BAR_HEIGHT_DEFAULT}
    }
    case 'scroll-to-top':
      return {width: TAB_BAR_ELEMENT_SCROLL_TO_TOP_SIZE, height: TAB_BAR_HEIGHT_DEFAULT}
    case 'cluster':
    case 'organize': {
      const wanted = bar.clusterBarWidth ?? TAB_BAR_CLUSTER_USER_WIDTH
      const width = Math.min(wanted, windowWidth - 2 * BAR_HORIZONTAL_INSET)
      return {width, height: TAB_BAR_HEIGHT_TALL}
    }
    case 'cluster-see-similar':
      return {
        width: TAB_BAR_CLUSTER_SEE_SIMILAR_WIDTH,
        height: TAB_BAR_CLUSTER_SEE_SIMILAR_HEIGHT,
      }
    case 'message':
      return {width: fittingWidth(messageWidth, windowWidth), height: TAB_BAR_HEIGHT_MESSAGE}
  }
}

/** Of a message, which may be too long for the window. */
export function fittingWidth(messageWidth: number, windowWidth: number): number {
  const widest = windowWidth * TAB_BAR_MAX_WIDTH_PERCENTAGE
  return Math.min(messageWidth || widest, widest)
}

function getDefaultBarWidth(windowWidth: number): number {
  if (windowWidth >= TAB_BAR_TABLET_BREAKPOINT) return TABLET_BAR_WIDTH
  return Math.max(TAB_BAR_HOME_HEIGHT, windowWidth - 2 * BAR_HORIZONTAL_INSET)
}
