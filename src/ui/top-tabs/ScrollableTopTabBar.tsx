import {type ComponentRef, type ReactNode, useEffect, useRef, useState} from 'react'
import {ScrollView, View} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import {createStyles, useTheme} from '@/platform/theme'
import {useLargeText} from '@/ui/layout'
import {centeredPadding, centeringOffset, type TabLayout} from './geometry'
import {type TabRectangle, type TopTab, TopTabButton} from './TopTabButton'
import {Underline} from './Underline'

type ScrollableTopTabBarProps = {
  tabs: readonly TopTab[]
  /** The pager's offset: page i lies at i × `layoutWidth`. */
  pagerX: SharedValue<number>
  layoutWidth: number
  activeIndex: number
  onTabPress: (index: number) => void
  tabSize?: 'regular' | 'small'
  transparent?: boolean
  /** The tabs share the width in equal parts, and the row does not scroll. */
  spreadTabs?: boolean
  centered?: boolean
  /** How much shorter the underline is than its tab, at each end. */
  indicatorInset?: number
  trailing?: ReactNode
  onTabLongPress?: (index: number, tab: TabRectangle) => void
}

/** The row of text tabs above a pager, which it follows while the finger drags. */
export function ScrollableTopTabBar({
  tabs,
  pagerX,
  layoutWidth,
  activeIndex,
  onTabPress,
  tabSize = 'regular',
  transparent = false,
  spreadTabs = false,
  centered: isCenteredRow = false,
  indicatorInset = 8,
  trailing,
  onTabLongPress,
}: ScrollableTopTabBarProps) {
  const styles = useStyles()
  const {spacing} = useTheme()
  const isLarge = useLargeText()
  // Large titles need more than equal parts.
  const isSpread = spreadTabs && !isLarge
  const centered = isCenteredRow || (spreadTabs && isLarge)
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null)
  const [layouts, setLayouts] = useState<readonly (TabLayout | undefined)[]>([])
  const [trailingSize, setTrailingSize] = useState({width: 0, height: 0})

  const measured = tabs.flatMap((_tab, index) => layouts[index] ?? [])
  const isMeasured = measured.length === tabs.length
  const active = isMeasured ? measured[activeIndex] : undefined
  const activeOffset = active && centeringOffset(active, layoutWidth)

  useEffect(() => {
    if (activeOffset !== undefined) scroll.current?.scrollTo({x: activeOffset, animated: true})
  }, [activeIndex, activeOffset])

  function keepLayout(index: number, {x, width}: TabLayout) {
    setLayouts(known => {
      const old = known[index]
      if (old?.x === x && old.width === width) return known
      const changed = [...known]
      changed[index] = {x, width}
      return changed
    })
  }

  /** Browsers do not report that a tab was moved by others, so it is drawn anew wherever it moves. */
  function placeOf(index: number): string {
    const upToHere = tabs.slice(0, index + 1)
    return upToHere.map(({key, title, badge}) => [key, title, badge].join()).join(' ')
  }

  const isCentered = centered && (!trailing || !isMeasured)
  const padding =
    centered && trailing && isMeasured
      ? centeredPadding({
          rowWidth: layoutWidth,
          tabsWidth: measured.reduce((total, tab) => total + tab.width, 0),
          trailingWidth: trailingSize.width,
          gap: spacing.sm,
        })
      : {paddingRight: trailing ? trailingSize.width : 0}

  return (
    <View style={[{minHeight: trailingSize.height}, !transparent && styles.background]}>
      <ScrollView
        ref={scroll}
        horizontal
        scrollEnabled={!isSpread}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[isCentered && styles.centered, padding]}
      >
        <View style={[styles.tabs, isSpread && {width: layoutWidth}]}>
          {tabs.map((tab, index) => (
            <TopTabButton
              key={placeOf(index)}
              tab={tab}
              index={index}
              isActive={index === activeIndex}
              pagerX={pagerX}
              layoutWidth={layoutWidth}
              isSmall={tabSize === 'small'}
              isSpread={isSpread}
              onLayout={layout => keepLayout(index, layout)}
              onPress={() => onTabPress(index)}
              onLongPress={onTabLongPress && (rectangle => onTabLongPress(index, rectangle))}
            />
          ))}
          {isMeasured && (
            <Underline
              tabs={measured}
              inset={indicatorInset}
              pagerX={pagerX}
              layoutWidth={layoutWidth}
            />
          )}
        </View>
      </ScrollView>
      {trailing && (
        <View style={styles.trailingRow}>
          <View
            style={[styles.trailing, !transparent && styles.background]}
            onLayout={({nativeEvent: {layout}}) =>
              setTrailingSize({width: layout.width, height: layout.height})
            }
          >
            {trailing}
          </View>
        </View>
      )}
    </View>
  )
}

const useStyles = createStyles(theme => ({
  background: {backgroundColor: theme.colors.background},
  centered: {flexGrow: 1, justifyContent: 'center'},
  tabs: {flexDirection: 'row'},
  trailingRow: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  trailing: {justifyContent: 'center', pointerEvents: 'box-none'},
}))
