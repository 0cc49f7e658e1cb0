import type {useTabBarStore} from '@/platform/tab-bar/tabBarStore'

export type BarMode =
  | 'default'
  | 'message'
  | 'element'
  | 'cluster'
  | 'organize'
  | 'scroll-to-top'
  | 'cluster-see-similar'

export type Bar = Pick<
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
