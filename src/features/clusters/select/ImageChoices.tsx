import {type ReactNode, useCallback} from 'react'
import {Text, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {SearchElementItem} from '@/data/repositories/records/search'
import {createStyles, useTheme} from '@/platform/theme'
import {Skeleton} from '@/ui/chrome'
import {pictureHeight} from '@/ui/elements'
import {Masonry} from '@/ui/lists'
import {SelectableImageCard} from './SelectableImageCard'

const GAP = 4

type ImageChoicesProps = {
  title: string
  elements: readonly SearchElementItem[]
  isLoading: boolean
  selection: ReadonlyMap<string, unknown>
  onToggle: (element: SearchElementItem) => void
  onEndReached: () => void
  /** When nothing is on its way. */
  emptyView: ReactNode
}

/** Pictures to tick. */
export function ImageChoices({
  title,
  elements,
  isLoading,
  selection,
  onToggle,
  onEndReached,
  emptyView,
}: ImageChoicesProps) {
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const renderCard = useCallback(
    (element: SearchElementItem) => (
      <SelectableImageCard
        element={element}
        selected={selection.has(element.id)}
        onSelect={onToggle}
      />
    ),
    [selection, onToggle],
  )
  return (
    <Masonry
      testID="image-choices"
      items={elements}
      heightOf={pictureHeight}
      renderTile={renderCard}
      gap={GAP}
      onEndReached={onEndReached}
      header={
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      }
      emptyView={isLoading ? <ImagesToCome /> : emptyView}
      contentContainerStyle={{paddingBottom: bottom + ROOM_FOR_BUTTON}}
    />
  )
}

const ROOM_FOR_BUTTON = 120

/** Heights by width. Both columns end together. */
const LEFT_HEIGHTS = [1.2, 0.8, 1.4]
const RIGHT_HEIGHTS = LEFT_HEIGHTS.map(height => 2.2 - height)

function ImagesToCome() {
  const styles = useStyles()
  const {borderRadius} = useTheme()
  const width = (useWindowDimensions().width - 3 * GAP) / 2
  return (
    <View style={styles.toCome}>
      {[LEFT_HEIGHTS, RIGHT_HEIGHTS].map(heights => (
        <View key={heights[0]} style={styles.column}>
          {heights.map(height => (
            <Skeleton
              key={height}
              width={width}
              height={width * height}
              borderRadius={borderRadius.element}
            />
          ))}
        </View>
      ))}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  title: {
    ...typography.headingMedium,
    paddingVertical: spacing.md,
    paddingHorizontal: spacing.md,
    textAlign: 'center',
    color: colors.primary,
  },
  toCome: {flexDirection: 'row', gap: GAP, paddingHorizontal: GAP, paddingTop: GAP / 2},
  column: {gap: GAP},
}))
