import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {playHaptic} from '@/platform/haptics'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {PlayIcon, StackIcon} from '@/ui/icons'
import {getBlurhashColorStyle} from '@/ui/images'
import {ElementContent} from './ElementContent'
import {hasLinkFooter} from './links'
import {tileHeight} from './tileHeight'
import {useTileLabel} from './useTileLabel'

const LONG_PRESS_DELAY_MS = 280

type MasonryTileProps = {
  element: ElementTileItem
  /** Of the column, in points. */
  width: number
  onPress: (element: ElementTileItem) => void
  onLongPress?: (element: ElementTileItem) => void
}

export const MasonryTile = memo(function MasonryTile({
  element,
  width,
  onPress,
  onLongPress,
}: MasonryTileProps) {
  const styles = useStyles()
  const label = useTileLabel(element)

  function answerLongPress() {
    playHaptic('light')
    onLongPress?.(element)
  }

  return (
    <CustomPressable
      role="button"
      accessibilityLabel={label}
      haptics={false}
      style={[
        styles.frame,
        {height: tileHeight(element, width)},
        getBlurhashColorStyle(element.blurHash),
        !element.text && hasLinkFooter(element) && styles.aroundCard,
      ]}
      delayLongPress={LONG_PRESS_DELAY_MS}
      onPress={() => onPress(element)}
      onLongPress={onLongPress && answerLongPress}
    >
      <ElementContent element={element} />
      <MediaBadge element={element} />
    </CustomPressable>
  )
})

function MediaBadge({element: {isVideo, mediaCount}}: {element: ElementTileItem}) {
  const styles = useStyles()
  if (!isVideo && mediaCount < 2) return null
  return <View style={styles.badge}>{isVideo ? <PlayIcon /> : <StackIcon />}</View>
}

const useStyles = createStyles(theme => ({
  frame: {
    width: '100%',
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.surfaceBorder,
    borderRadius: theme.borderRadius.element,
    backgroundColor: theme.colors.elevated,
  },
  // A link's card has a border of its own.
  aroundCard: {borderWidth: 0},
  badge: {position: 'absolute', top: 12, right: 12},
}))
