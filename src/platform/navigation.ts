import {CommonActions, createNavigationContainerRef} from '@react-navigation/native'
import type {RouteName} from './routes'

/** The navigation container, for code outside screens. Ask `isReady` first. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>()

/** Does nothing while no screen can answer, as before the first frame. */
export function navigate(route: RouteName, params?: object) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(route, params))
}
