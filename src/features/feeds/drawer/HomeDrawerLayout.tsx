import {type ReactNode, useEffect} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, StyleSheet, View} from 'react-native'
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated'
import {outOfReach} from '@/platform/accessibility'
import {onHardwareBack} from '@/platform/pages/hardwareBack'
import {useReducedMotion} from '@/platform/reducedMotion'
import {createStyles} from '@/platform/theme'
import {useHasSettled} from '@/platform/useHasSettled'
import {
  GLOBAL_SEARCH_MORPH_EXIT_SPRING_CONFIG,
  GLOBAL_SEARCH_MORPH_SPRING_CONFIG,
} from '@/ui/layout'
import {DRAWER_PANEL_WIDTH, DrawerPanel} from './DrawerPanel'
import {HomeDrawerMenu} from './HomeDrawerMenu'
import {closeHomeDrawer, useHomeDrawerStore} from './homeDrawerStore'

/** Moves everything aside to show the drawer beside it. */
export function HomeDrawerLayout({children}: {children: ReactNode}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const open = useHomeDrawerStore(drawer => drawer.open)
  const reducedMotion = useReducedMotion()
  const hasSettled = useHasSettled()
  const shift = useSharedValue(0)

  useEffect(() => {
    const target = open ? DRAWER_PANEL_WIDTH : 0
    const spring = open ? GLOBAL_SEARCH_MORPH_SPRING_CONFIG : GLOBAL_SEARCH_MORPH_EXIT_SPRING_CONFIG
    shift.set(reducedMotion ? target : withSpring(target, spring))
  }, [open, reducedMotion, shift])

  useEffect(() => {
    if (!open) return
    return onHardwareBack(() => {
      closeHomeDrawer()
      return true
    })
  }, [open])

  const contentStyle = useAnimatedStyle(() => ({transform: [{translateX: shift.get()}]}))
  const drawerStyle = useAnimatedStyle(() => ({
    transform: [{translateX: shift.get() - DRAWER_PANEL_WIDTH}],
  }))

  return (
    <View style={styles.root}>
      <Animated.View style={[styles.content, contentStyle]}>
        <View {...outOfReach(open)} style={styles.content}>
          {children}
        </View>
        {open ? (
          <Pressable
            role="button"
            accessibilityLabel={t('a11y.close')}
            onPress={closeHomeDrawer}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
      </Animated.View>
      {/* Beside the content, not in it: Android scrolls nothing outside its parent. */}
      <Animated.View {...outOfReach(!open)} role="dialog" style={[styles.drawer, drawerStyle]}>
        {open || hasSettled ? (
          <DrawerPanel isOpen={open} title={t('a11y.menu')}>
            <HomeDrawerMenu />
          </DrawerPanel>
        ) : null}
      </Animated.View>
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  root: {flex: 1, backgroundColor: colors.elevated},
  content: {flex: 1},
  drawer: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: DRAWER_PANEL_WIDTH,
  },
}))
