import type {useTabBarStore} from '@/platform/tabBarStore'
import {
  BAR_HORIZONTAL_INSET,
  getDefaultBarWidth,
  TAB_BAR_CLUSTER_SEE_SIMILAR_HEIGHT,
  TAB_BAR_CLUSTER_SEE_SIMILAR_WIDTH,
  TAB_BAR_CLUSTER_USER_WIDTH,
  TAB_BAR_ELEMENT_ACTION_BAR_WIDTH,
  TAB_BAR_ELEMENT_SCROLL_TO_TOP_SIZE,
  TAB_BAR_HEIGHT_DEFAULT,
  TAB_BAR_HEIGHT_TALL,
  TAB_BAR_HOME_HEIGHT,
} from '@/ui/layout'

const TAB_BAR_HEIGHT_MESSAGE = 48
const TAB_BAR_MAX_WIDTH_PERCENTAGE = 0.85

export type BarMode =
  | 'default'
  | 'message'
  | 'element'
  | 'cluster'
  | 'organize'
  | 'scroll-to-top'
  | 'cluster-see-similar'

type Bar = Pick<
  ReturnType<typeof useTabBarStore.getState>,
  | 'barMessage'
  | 'scrollToTopBar'
  | 'elementActions'
  | 'clusterActions'
  | 'clusterBarVariant'
  | 'clusterBarWidth'
>

/** A message shows over everything else, and the bar returns to the rest when it goes. */
export function getBarMode(bar: Bar): BarMode {
  if (bar.barMessage) return 'message'
  if (bar.scrollToTopBar) return 'scroll-to-top'
  if (bar.elementActions) return 'element'
  if (!bar.clusterActions) return 'default'
  return bar.clusterBarVariant === 'see-similar' ? 'cluster-see-similar' : bar.clusterBarVariant
}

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
    case 'message': {
      const widest = windowWidth * TAB_BAR_MAX_WIDTH_PERCENTAGE
      return {width: Math.min(messageWidth || widest, widest), height: TAB_BAR_HEIGHT_MESSAGE}
    }
  }
}
