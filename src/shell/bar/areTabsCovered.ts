import {Routes} from '@/platform/pages/routes'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'

/** Whether a page of the main stack, such as a search, lies above the tabs. */
export function areTabsCovered(): boolean {
  const mainStack = useTabBarStore.getState().tabNavProps?.navigation.getParent()?.getState()
  return mainStack?.routes[mainStack.index]?.name !== Routes.MAIN_TABS
}
