import {type ComponentRef, useRef} from 'react'
import {Pressable, View} from 'react-native'
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import {chosen} from '@/platform/accessibility'
import {createStyles, useTheme} from '@/platform/theme'
import type {TabLayout} from './geometry'

export type TopTab = {
  key: string
  title: string
  /** Shown after the title; an empty text still shows its capsule. */
  badge?: string
}

/** In the window's coordinates. */
export type TabRectangle = {x: number; y: number; width: number; height: number}

type TopTabButtonProps = {
  tab: TopTab
  index: number
  isActive: boolean
  pagerX: SharedValue<number>
  layoutWidth: number
  isSmall: boolean
  isSpread: boolean
  onLayout: (layout: TabLayout) => void
  onPress: () => void
  onLongPress?: (rectangle: TabRectangle) => void
}

export function TopTabButton({
  tab,
  index,
  isActive,
  pagerX,
  layoutWidth,
  isSmall,
  isSpread,
  onLayout,
  onPress,
  onLongPress,
}: TopTabButtonProps) {
  const styles = useStyles()
  const {tertiary, primary} = useTheme().colors
  const view = useRef<ComponentRef<typeof View>>(null)

  // The label takes on its colour while its page is dragged in.
  const labelColor = useAnimatedStyle(() => {
    const distance = Math.abs(pagerX.get() / layoutWidth - index)
    return {color: interpolateColor(1 - Math.min(distance, 1), [0, 1], [tertiary, primary])}
  })

  function measureAndReport() {
    view.current?.measureInWindow((x, y, width, height) => onLongPress?.({x, y, width, height}))
  }

  return (
    <Pressable
      ref={view}
      role="button"
      accessibilityLabel={tab.title}
      {...chosen(isActive)}
      onLayout={({nativeEvent}) => onLayout(nativeEvent.layout)}
      onPress={onPress}
      onLongPress={onLongPress && measureAndReport}
      style={[styles.tab, isSmall && styles.smallTab, isSpread && styles.spreadTab]}
    >
      <Animated.Text
        numberOfLines={1}
        // The other rows scroll instead.
        adjustsFontSizeToFit={isSpread}
        style={[isSmall ? styles.smallTitle : styles.title, labelColor]}
      >
        {tab.title}
      </Animated.Text>
      {tab.badge !== undefined && (
        <View style={styles.badge}>
          <Animated.Text style={[styles.badgeText, labelColor]}>{tab.badge}</Animated.Text>
        </View>
      )}
    </Pressable>
  )
}

const useStyles = createStyles(({spacing, typography, colors, borderRadius}) => ({
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.md,
  },
  smallTab: {paddingVertical: spacing.xs},
  spreadTab: {flex: 1},
  title: {...typography.regular, flexShrink: 1},
  smallTitle: {...typography.caption, flexShrink: 1},
  badge: {
    borderWidth: 1,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.full,
    paddingHorizontal: 6,
    paddingVertical: 1,
  },
  badgeText: typography.body.xxs,
}))
