import {useEffect, useState} from 'react'
import {Text, useWindowDimensions} from 'react-native'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {outOfReach} from '@/platform/accessibility'
import {readAloud} from '@/platform/device'
import {createStyles} from '@/platform/theme'
import {useRemovalGuard} from '@/platform/touch-and-keys/useRemovalGuard'
import {
  boardHeight,
  cellWidthIn,
  matching,
  PANEL_PADDING_H,
  ROW_HEIGHT,
  rowsOf,
  type Section,
  SUBTITLE_HEIGHT,
  withMoved,
} from './board'
import {FooterCell} from './FooterCell'
import {MOVE} from './motion'
import {PinCell} from './PinCell'

// Its height is part of the board's geometry.
const ONE_LINE = {numberOfLines: 1, adjustsFontSizeToFit: true, maxFontSizeMultiplier: 1.3}

export type PinBoardProps = {
  labels: {others: string; othersHint: string}
  /** The fixed ones come first. */
  mine: readonly string[]
  others: readonly string[]
  titleOf: (key: string) => string
  /** Can be neither removed nor moved. */
  isFixed: (key: string) => boolean
  activeKey: string | null
  search: string
  isEditing: boolean
  onEdit: () => void
  onSelect: (key: string) => void
  onAdd: (key: string) => void
  onRemove: (key: string) => void
  onReorder: (mine: readonly string[]) => void
  /** A last cell after the others. */
  footer?: {label: string; onPress: () => void}
}

/** The pinned items above the others. Each keeps its cell wherever it goes. */
export function PinBoard({
  labels,
  mine,
  others,
  titleOf,
  isFixed,
  activeKey,
  search,
  isEditing,
  onEdit,
  onSelect,
  onAdd,
  onRemove,
  onReorder,
  footer,
}: PinBoardProps) {
  const styles = useStyles()
  const {width: windowWidth} = useWindowDimensions()
  // Sheets span the window on phones, but not on tablets.
  const [width, setWidth] = useState(windowWidth)
  const cellWidth = cellWidthIn(width)
  const shownMine = matching(mine, titleOf, search)
  const shownOthers = matching(others, titleOf, search)
  const otherCount = shownOthers.length + (footer ? 1 : 0)
  const isFiltering = search.trim() !== ''
  const myRows = rowsOf(shownMine.length)
  const mayRemove = useRemovalGuard()

  /** Runs ahead of `mine` while a finger arranges the cells. */
  const order = useSharedValue(mine)
  useEffect(() => order.set(mine), [order, mine])

  const height = boardHeight(shownMine.length, otherCount)
  const boardStyle = useAnimatedStyle(() => ({height: withTiming(height, MOVE)}))
  const headingStyle = useAnimatedStyle(() => ({
    opacity: withTiming(otherCount > 0 ? 1 : 0, MOVE),
    transform: [{translateY: withTiming(myRows * ROW_HEIGHT, MOVE)}],
  }))

  function press(section: Section, key: string) {
    if (section === 'other') onAdd(key)
    else if (!isEditing) onSelect(key)
    else if (!isFixed(key) && mayRemove()) onRemove(key)
  }

  /** As keys and screen readers do it. */
  function move(key: string, by: 1 | -1) {
    const index = mine.indexOf(key) + by
    const other = mine[index]
    if (!other || isFixed(other)) return
    onReorder(withMoved(mine, key, index))
    readAloud(`${index + 1} / ${mine.length}`)
  }

  const drawCells = (section: Section, keys: readonly string[]) =>
    keys.map((key, index) => (
      <PinCell
        key={key}
        itemKey={key}
        section={section}
        index={index}
        title={titleOf(key)}
        cellWidth={cellWidth}
        myRows={myRows}
        fixedCount={mine.filter(isFixed).length}
        order={order}
        isFixed={isFixed(key)}
        isActive={key === activeKey}
        isEditing={isEditing}
        isFiltering={isFiltering}
        onPress={() => press(section, key)}
        onMove={by => move(key, by)}
        onDragStart={onEdit}
        onDragEnd={onReorder}
      />
    ))

  return (
    <Animated.View
      style={boardStyle}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
    >
      {/* One list, in which a cell stays the same when it changes sides. */}
      {[
        ...drawCells('mine', shownMine),
        <Animated.View
          key="heading of the others"
          {...outOfReach(otherCount === 0)}
          style={[styles.headingRow, headingStyle]}
        >
          <Text {...ONE_LINE} role="heading" style={styles.heading}>
            {labels.others}
          </Text>
          <Text {...ONE_LINE} style={styles.hint}>
            {labels.othersHint}
          </Text>
        </Animated.View>,
        ...drawCells('other', shownOthers),
      ]}
      {footer ? (
        <FooterCell {...footer} index={shownOthers.length} cellWidth={cellWidth} myRows={myRows} />
      ) : null}
    </Animated.View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  headingRow: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: SUBTITLE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: PANEL_PADDING_H + spacing.xxs,
    pointerEvents: 'none',
  },
  heading: {...typography.regularPlus, color: colors.primary},
  hint: {...typography.caption, flexShrink: 1, color: colors.tertiary},
}))
