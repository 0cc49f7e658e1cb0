import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  type PartialState,
  useNavigation,
} from '@react-navigation/native'
import type {RouteParams} from '@/platform/routeParams'
import {Routes} from '@/platform/routes'

/** Ends a creation: on the new collection, with the own profile beneath and nothing above the tabs. */
export function useShowNewCluster(clusterId: string) {
  const navigation = useNavigation<NavigationProp<RouteParams>>()

  return () => {
    const {routes} = navigation.getState()
    const tabs = routes.find(({name}) => name === Routes.MAIN_TABS)
    // The other tabs keep their pages.
    const openTabs = tabs?.state?.routes ?? []
    const tab = (name: string) => openTabs.find(route => route.name === name) ?? {name}
    const profile = {
      ...tab(Routes.PROFILE),
      state: {
        index: 1,
        routes: [
          {name: Routes.PROFILE_ROOT},
          {name: Routes.USER_CLUSTER_ROOT, params: {clusterId}},
        ],
      },
    }
    const state = {
      index: 3,
      routes: [tab(Routes.HOME), tab('Community'), tab('Chat'), profile],
    } as PartialState<NavigationState>
    navigation.dispatch(
      CommonActions.reset({index: 0, routes: [{...tabs, name: Routes.MAIN_TABS, state}]}),
    )
  }
}
