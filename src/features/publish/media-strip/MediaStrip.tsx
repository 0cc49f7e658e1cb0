import {useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {
  Pressable,
  type ScrollViewInstance,
  useWindowDimensions,
  View,
  type ViewInstance,
} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import {useAnimatedRef, useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated'
import {createStyles, useTheme} from '@/platform/theme'
import {CarriedItem, useArranging, useSteadyOrder} from '@/ui/arranging'
import {PlusIcon} from '@/ui/icons'
import {useTouchClaim} from '@/ui/refresh'
import {AnimatedScrollHost} from '@/ui/scroll-host'
import {useGoingOn} from '@/ui/top-layer'
import {EditedThumb} from '../editor/EditedThumb'
import type {PublishMedia} from '../publishMedia'
import {slotAt, slotsOf, STRIP_HEIGHT, stripWidth, THUMB} from './slots'
import {HOLD_MS, StripItem, ThumbFace} from './StripItem'

type MediaStripProps = {
  /** In the order of the post. A new order has to come back at once. */
  media: readonly PublishMedia[]
  canAdd: boolean
  onOpen: (position: number) => void
  onRemove: (id: string) => void
  onReorder: (ids: string[]) => void
  onAdd: () => void
}

/** The media of a post in a row. One that is held can be carried to another slot. */
export function MediaStrip({media, canAdd, onOpen, onRemove, onReorder, onAdd}: MediaStripProps) {
  const window = useWindowDimensions()
  const width = stripWidth(media.length + (canAdd ? 1 : 0), window.width)
  const scrollView = useAnimatedRef<ScrollViewInstance>()
  const row = useRef<ViewInstance>(null)
  const scrollOffset = useSharedValue(0)
  const contentLength = useSharedValue(width)
  const followScroll = useAnimatedScrollHandler(event => {
    scrollOffset.set(event.contentOffset.x)
  })

  const {order, carried, hand, gesture, move} = useArranging({
    items: media,
    placesOf: slotsOf,
    holdMs: HOLD_MS,
    pauseMs: 0,
    list: {
      scrollView,
      axis: 'x',
      scrollOffset,
      windowLength: window.width,
      contentLength,
      start: 0,
      maxStep: 8,
    },
    onReorder: ordered => onReorder(ordered.map(({id}) => id)),
  })
  useTouchClaim(row, () => hand.grasp.get() !== null)
  const byViewOrder = useSteadyOrder(media)
  const {refOf, goOnAfter} = useGoingOn()
  const numberOf = (medium: PublishMedia) =>
    media.length > 1 ? media.indexOf(medium) + 1 : undefined

  function remove(id: string) {
    goOnAfter(id)
    onRemove(id)
  }

  return (
    <View>
      <AnimatedScrollHost
        ref={scrollView}
        horizontal
        testID="media-strip"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
        onContentSizeChange={length => contentLength.set(length)}
      >
        <GestureDetector gesture={gesture}>
          <View ref={row} style={{width, height: STRIP_HEIGHT}}>
            {[...media].sort(byViewOrder).map(medium => (
              <StripItem
                key={medium.id}
                slot={order.indexOf(medium)}
                isVideo={medium.kind === 'video'}
                number={numberOf(medium)}
                isAway={medium.id === carried?.item.id}
                onOpen={() => onOpen(media.indexOf(medium))}
                removeButton={refOf(medium.id)}
                onRemove={() => remove(medium.id)}
                onMove={by => move(medium.id, by)}
              >
                <EditedThumb media={medium} size={THUMB} />
              </StripItem>
            ))}
            {canAdd && <AddTile slot={media.length} onPress={onAdd} />}
          </View>
        </GestureDetector>
      </AnimatedScrollHost>
      {carried && (
        <CarriedItem from={carried.from} hand={hand} scale={1.06}>
          <ThumbFace number={numberOf(carried.item)}>
            <EditedThumb media={carried.item} size={THUMB} />
          </ThumbFace>
        </CarriedItem>
      )}
    </View>
  )
}

function AddTile({slot, onPress}: {slot: number; onPress: () => void}) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  return (
    <Pressable
      role="button"
      aria-label={t('cluster.add')}
      onPress={onPress}
      style={[styles.addTile, slotAt(slot)]}
    >
      <PlusIcon size={24} color={colors.primary} />
    </Pressable>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  addTile: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.xs,
    backgroundColor: colors.elevated,
  },
}))
