import {CommonActions, type NavigationState} from '@react-navigation/native'
import {navigationRef} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'

type NewCluster = {id: string; name: string}

/** Ends a creation: on the new collection, with the own profile beneath and nothing above the tabs. */
export function showNewCluster(cluster: NewCluster) {
  const root = navigationRef.getRootState()
  if (!root) return
  const main = stateWithin(root, Routes.MAIN)
  const tabs = main.routes.find(({name}) => name === Routes.MAIN_TABS)
  if (!tabs) return
  const state = openedOnProfile(stateWithin(main, Routes.MAIN_TABS), cluster)
  const shown = {...main, index: 0, routes: [{...tabs, state}]}
  navigationRef.dispatch({...CommonActions.reset(shown), target: main.key})
}

/** The other tabs keep their pages. */
function openedOnProfile(tabs: NavigationState, cluster: NewCluster): NavigationState {
  const index = tabs.routes.findIndex(({name}) => name === Routes.PROFILE)
  const routes = [...tabs.routes]
  const tab = routes[index]!
  // By its key it stays as the user left it.
  const home = {name: Routes.PROFILE_ROOT, key: tab.state?.routes[0]?.key}
  const preview = {name: cluster.name, isOwn: true}
  const profile = {
    ...tab,
    state: {
      index: 1,
      routes: [home, {name: Routes.USER_CLUSTER_ROOT, params: {clusterId: cluster.id, preview}}],
    },
  }
  routes[index] = profile
  // As from every tab, the way back ends on the first.
  const history = [routes[0]!, profile].map(({key}) => ({type: 'route', key}))
  return {...tabs, index, routes, history}
}

function stateWithin({routes}: NavigationState, name: string): NavigationState {
  return routes.find(route => route.name === name)?.state as NavigationState
}
