import type {BottomTabBarProps} from '@react-navigation/bottom-tabs'
import {useLayoutEffect} from 'react'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'

/** Draws nothing: the floating bar shows the tabs from what is handed over here. */
export function TabBarBridge(props: BottomTabBarProps) {
  const setTabNavProps = useTabBarStore(bar => bar.setTabNavProps)
  useLayoutEffect(() => setTabNavProps(props), [setTabNavProps, props])
  return null
}
