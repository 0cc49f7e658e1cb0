import {useRef} from 'react'
import {StyleSheet, Text, View, type ViewInstance} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated'
import {chosen} from '@/platform/accessibility'
import {createStyles, useTheme} from '@/platform/theme'
import {movable} from '@/platform/touch-and-keys/movable'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {CloseIcon, PlusIcon} from '@/ui/icons'
import {BAR_SHADOW} from '@/ui/layout'
import {useTouchClaim} from '@/ui/refresh'
import {readFirst} from '@/ui/top-layer'
import {CELL_HEIGHT, CELL_MARGIN_H, cellPosition} from './board'
import {LIFT, MOVE} from './motion'
import {type PinGesture, usePinGesture} from './usePinGesture'

const LIFTED_SCALE = 1.08

type PinCellProps = PinGesture & {
  title: string
  /** Among the shown items of its section. */
  index: number
  myRows: number
  isActive: boolean
  isEditing: boolean
  /** Without a finger. */
  onMove: (by: 1 | -1) => void
}

export function PinCell(props: PinCellProps) {
  const {itemKey, title, section, index, cellWidth, myRows, order, isFiltering} = props
  const styles = useStyles()
  const {colors} = useTheme()
  const {gesture, dragPosition, isDraggable} = usePinGesture(props)
  const view = useRef<ViewInstance>(null)
  useTouchClaim(view, () => dragPosition.get() !== null)
  const move = useSteadyCallback((by: 1 | -1) => {
    props.onMove(by)
    // A view that changes its place among the others loses the screen reader and the keys.
    readFirst(view.current)
  })
  const moving = isDraggable ? movable(move) : undefined

  const placeStyle = useAnimatedStyle(() => {
    const dragged = dragPosition.get()
    if (dragged) return placeAt(dragged.left, dragged.top, withTiming(LIFTED_SCALE, LIFT), 2)

    const isArranged = section === 'mine' && !isFiltering
    const place = isArranged ? Math.max(order.get().indexOf(itemKey), 0) : index
    const {left, top} = cellPosition(section, place, cellWidth, myRows)
    return placeAt(withTiming(left, MOVE), withTiming(top, MOVE), withTiming(1, LIFT), 0)
  })
  const shadowStyle = useAnimatedStyle(() => ({
    opacity: withTiming(dragPosition.get() ? 1 : 0, LIFT),
  }))
  const mineness = section === 'mine' ? 1 : 0
  const pinnedStyle = useAnimatedStyle(() => ({opacity: withTiming(mineness, MOVE)}))
  const otherStyle = useAnimatedStyle(() => ({opacity: withTiming(1 - mineness, MOVE)}))

  return (
    <GestureDetector gesture={gesture}>
      <Animated.View
        ref={view}
        accessible
        role="button"
        accessibilityLabel={title}
        {...chosen(section === 'mine')}
        {...moving}
        // A screen reader activates without touching.
        accessibilityActions={[{name: 'activate'}, ...(moving?.accessibilityActions ?? [])]}
        onAccessibilityAction={event => {
          if (event.nativeEvent.actionName === 'activate') props.onPress()
          else moving?.onAccessibilityAction?.(event)
        }}
        style={[styles.cell, {width: cellWidth - 2 * CELL_MARGIN_H}, placeStyle]}
      >
        <Animated.View style={[styles.look, styles.shadow, shadowStyle]} />
        <Animated.View style={[styles.look, styles.other, otherStyle]}>
          <PlusIcon size={12} color={colors.secondary} />
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
            {title}
          </Text>
        </Animated.View>
        <Animated.View style={[styles.look, styles.pinned, pinnedStyle]}>
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.title, {color: pinnedColor(props, colors)}]}
          >
            {title}
          </Text>
          {props.isEditing && !props.isFixed ? (
            <View style={styles.badge}>
              <CloseIcon size={8} color={colors.inverted} />
            </View>
          ) : null}
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  )
}

function placeAt(left: number, top: number, scale: number, zIndex: number) {
  'worklet'
  return {transform: [{translateX: left}, {translateY: top}, {scale}], zIndex}
}

function pinnedColor(
  {isFixed, isEditing, isActive}: PinCellProps,
  {primary, secondary, tertiary}: ReturnType<typeof useTheme>['colors'],
) {
  if (isFixed && isEditing) return tertiary
  return isActive ? primary : secondary
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  cell: {position: 'absolute', top: 0, left: 0, height: CELL_HEIGHT},
  look: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xs,
    borderRadius: borderRadius.xs,
    pointerEvents: 'none',
  },
  pinned: {backgroundColor: colors.sheetElevated},
  shadow: {boxShadow: BAR_SHADOW},
  other: {borderWidth: StyleSheet.hairlineWidth, borderColor: colors.surfaceBorder},
  title: {...typography.regularPlus, flexShrink: 1, color: colors.secondary},
  badge: {
    position: 'absolute',
    top: -5,
    right: -5,
    width: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.tertiary,
  },
}))
