import {Text, useWindowDimensions, View} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {createStyles} from '@/platform/theme'
import {Pager} from '@/ui/pager'
import {CardMedia} from './CardMedia'
import type {FeedPost} from './feedPost'
import {getMediaHeight} from './mediaHeight'

type PostMediaProps = {
  post: FeedPost
  page: number
  onPageChange: (page: number) => void
  onOpen: (element: ElementTileItem) => void
}

/** What the post shows; several elements side by side, all as high as the first. */
export function PostMedia({post, page, onPageChange, onOpen}: PostMediaProps) {
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const offset = useSharedValue(0)
  const {elements, element, initialIndex} = post
  const first = elements[0] ?? element
  const size = {width, height: getMediaHeight(width, first.aspectRatio)}

  if (elements.length < 2) return <CardMedia element={first} {...size} onPress={onOpen} />
  return (
    <View style={size}>
      <Pager isNested offset={offset} initialPage={initialIndex} onPageSelected={onPageChange}>
        {elements.map(member => (
          <CardMedia key={member.id} element={member} {...size} onPress={onOpen} />
        ))}
      </Pager>
      <View style={styles.counter}>
        <Text style={styles.count}>
          {page + 1}/{elements.length}
        </Text>
      </View>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colorPalette, colors, spacing, typography}) => ({
  counter: {
    position: 'absolute',
    top: 12,
    right: 12,
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.xs,
    borderRadius: borderRadius.full,
    backgroundColor: colors.scrim,
    pointerEvents: 'none',
  },
  count: {...typography.caption, color: colorPalette.white},
}))
