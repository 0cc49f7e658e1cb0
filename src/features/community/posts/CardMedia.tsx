import {memo} from 'react'
import {View} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {
  BlurrablePicture,
  NoteElement,
  TextElementView,
  useContentTreatment,
  useTileLabel,
} from '@/ui/elements'
import {PlayIcon} from '@/ui/icons'
import {getBlurhashColorStyle} from '@/ui/images'

/** More than a card has room for. */
const MAX_NOTE_LENGTH = 1_000

type CardMediaProps = {
  element: ElementTileItem
  width: number
  height: number
  onPress: (element: ElementTileItem) => void
}

/** One element of a post, as wide as the window. */
export const CardMedia = memo(function CardMedia({
  element,
  width,
  height,
  onPress,
}: CardMediaProps) {
  const styles = useStyles()
  const label = useTileLabel(element)
  return (
    <CustomPressable
      accessibilityLabel={label}
      targetScale={1}
      haptics={false}
      onPress={() => onPress(element)}
      style={[styles.box, getBlurhashColorStyle(element.blurHash), {width, height}]}
    >
      <Content element={element} />
      {element.isVideo ? (
        <View style={styles.badge}>
          <PlayIcon />
        </View>
      ) : null}
    </CustomPressable>
  )
})

function Content({element}: {element: ElementTileItem}) {
  const styles = useStyles()
  const {id, image, text} = element
  const isCovered = useContentTreatment(id, element) !== 'Show'

  if (text) {
    return (
      <View style={styles.middle}>
        {text.kind === 'note' ? (
          <NoteElement
            isOnDetailsView
            markdown={text.body.slice(0, MAX_NOTE_LENGTH)}
            style={styles.note}
          />
        ) : (
          <TextElementView large text={text} />
        )}
      </View>
    )
  }
  return (
    <BlurrablePicture
      source={image}
      // Larger than a tile's.
      cacheKey={`${id}:card`}
      cachePolicy="memory-disk"
      transition={0}
      isBlurred={isCovered}
    />
  )
}

const useStyles = createStyles(({colors}) => ({
  box: {overflow: 'hidden', backgroundColor: colors.elevated},
  badge: {position: 'absolute', top: 12, right: 12, pointerEvents: 'none'},
  // Unlike centring by the box, it never cuts the first line of a long note.
  middle: {marginVertical: 'auto'},
  note: {paddingTop: 16, backgroundColor: 'transparent'},
}))
