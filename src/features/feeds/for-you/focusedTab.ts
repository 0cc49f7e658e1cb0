import type {NavigationState, PartialState} from '@react-navigation/native'
import {Routes} from '@/platform/pages/routes'

type State = NavigationState | PartialState<NavigationState>

/** The tab that shows, or lies beneath what shows; none for a signed-out user. */
export function getActiveTabNameFromState(root: State | undefined): string | undefined {
  const focused = root && focusedRoute(root)
  const main = focused?.name === Routes.MAIN ? focused : findRoute(root, Routes.MAIN)
  if (!main) return undefined
  // A navigator that has not drawn yet begins with its first tab.
  const tabs = findRoute(main.state, Routes.MAIN_TABS)?.state
  return tabs ? focusedRoute(tabs)?.name : Routes.HOME
}

function focusedRoute(state: State) {
  return state.routes[state.index ?? 0]
}

function findRoute(state: State | undefined, name: string) {
  return state?.routes.find(route => route.name === name)
}
