import {useFocusEffect} from '@react-navigation/native'
import {useTabBarStore} from './tabBarStore'

/** For full-screen pages: hides the floating bar while the screen is focused. */
export function useHideDynamicBar() {
  useFocusEffect(useTabBarStore(bar => bar.requestHide))
}
