import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {playHaptic} from '@/platform/touch-and-keys/haptics'
import {swallowClick} from '@/platform/touch-and-keys/swallowClick'
import {CustomPressable} from '@/ui/buttons'
import {PlayIcon, StackIcon} from '@/ui/icons'
import {ElementContent} from './ElementContent'
import {tileHeight} from './tileHeight'
import {useTileFrame} from './useTileFrame'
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
  const frame = useTileFrame(element)
  const label = useTileLabel(element)

  function answerLongPress() {
    playHaptic('light')
    swallowClick()
    onLongPress?.(element)
  }

  return (
    <CustomPressable
      accessibilityLabel={label}
      haptics={false}
      style={[frame, {height: tileHeight(element, width)}]}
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
  if (!isVideo && mediaCount < 2) return null
  return <View style={styles.badge}>{isVideo ? <PlayIcon /> : <StackIcon />}</View>
}

const styles = StyleSheet.create({
  badge: {position: 'absolute', top: 12, right: 12},
})
