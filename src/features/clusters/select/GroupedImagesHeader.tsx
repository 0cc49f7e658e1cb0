import {Text, View} from 'react-native'
import Animated, {FadeIn, FadeOut, LinearTransition} from 'react-native-reanimated'
import type {SearchElementItem} from '@/data/repositories/records/search'
import {createStyles} from '@/platform/theme'
import {GatedElementImage} from '@/ui/elements'
import {STACK_LIMIT, THUMBNAIL, thumbnailLeft, thumbnailTurn} from './imageStack'

/** The pictures chosen last lie on each other like prints; a number stands for the others. */
export function GroupedImagesHeader({
  selectedImages,
}: {
  selectedImages: readonly SearchElementItem[]
}) {
  const styles = useStyles()
  const shown = selectedImages.slice(-STACK_LIMIT)
  const hiddenCount = selectedImages.length - shown.length
  if (shown.length === 0) return null

  return (
    <View style={styles.row}>
      <View style={{width: thumbnailLeft(shown.length - 1) + THUMBNAIL.width, ...HEIGHT}}>
        {shown.map((element, index) => (
          <Animated.View
            // What moves to another place fades out here and in there.
            key={`${index} ${element.id}`}
            entering={FadeIn}
            exiting={FadeOut}
            layout={LinearTransition}
            style={[styles.place, {left: thumbnailLeft(index)}]}
          >
            <GatedElementImage
              element={element}
              style={[styles.print, {transform: thumbnailTurn(index, shown.length)}]}
            />
          </Animated.View>
        ))}
      </View>
      {hiddenCount > 0 && (
        <View style={styles.rest}>
          <Text style={styles.restCount}>+{hiddenCount}</Text>
        </View>
      )}
    </View>
  )
}

const HEIGHT = {height: THUMBNAIL.height}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  place: {position: 'absolute', bottom: 0, ...THUMBNAIL},
  print: {
    flex: 1,
    borderWidth: 2,
    borderColor: colors.background,
    borderRadius: 6,
    backgroundColor: colors.elevated,
  },
  rest: {
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    borderRadius: borderRadius.full,
    backgroundColor: colors.elevated,
  },
  restCount: {...typography.captionPlus, color: colors.primary},
}))
