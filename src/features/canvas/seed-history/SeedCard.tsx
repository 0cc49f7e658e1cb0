import {useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import {createStyles} from '@/platform/theme'
import {useContentTreatment, useTileLabel} from '@/ui/elements'
import {AppImage, tileThumbnailPlaceholder} from '@/ui/images'
import {CARD_OVERLAP, CARD_SIZE, type SeedHistoryItem, tiltOf} from './seedHistory'

const PRESSED_SCALE = 1.9
const PRESSED_TRANSLATE_Y = -75
const PRESS = {damping: 18, mass: 1, stiffness: 260}
const ENTRY = {...PRESS, velocity: 0.5}
/** Of a covered picture, which is small here. */
const BLUR_RADIUS = 8

type SeedCardProps = {
  item: SeedHistoryItem
  /** From the left; newer cards lie over older ones. */
  index: number
  /** Comes in from the right; only asked when the card is new. */
  isEntering: boolean
  isPressed: boolean
  onPress: () => void
}

export function SeedCard({item: {element}, index, isEntering, isPressed, onPress}: SeedCardProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const label = useTileLabel(element)
  const isCovered = useContentTreatment(element.id, element) !== 'Show'
  const [entersFrom] = useState(isEntering ? 0 : 1)
  const opacity = useSharedValue(entersFrom)
  const presence = useSharedValue(entersFrom)
  useEffect(() => {
    opacity.set(withTiming(1, {duration: 300}))
    presence.set(withSpring(1, ENTRY))
  }, [opacity, presence])

  const lift = useDerivedValue(() => withSpring(isPressed ? 1 : 0, PRESS), [isPressed])
  const tilt = `${tiltOf(element.id)}deg`
  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [
      {translateX: (1 - presence.get()) * 20},
      {translateY: lift.get() * PRESSED_TRANSLATE_Y},
      {scale: (0.5 + 0.5 * presence.get()) * (1 + lift.get() * (PRESSED_SCALE - 1))},
      {rotate: tilt},
    ],
  }))

  return (
    <Animated.View
      accessible
      // No key acts on it, as none does on the pictures.
      focusable={false}
      role="button"
      accessibilityLabel={`${t('canvas.label')}, ${label}`}
      accessibilityActions={[{name: 'activate'}]}
      onAccessibilityAction={onPress}
      style={[
        styles.card,
        {marginLeft: index > 0 ? -CARD_OVERLAP : 0, zIndex: isPressed ? 100 : index + 1},
        motion,
      ]}
    >
      <AppImage
        source={tileThumbnailPlaceholder(element.id, element.image) ?? element.image}
        contentFit="cover"
        cachePolicy="memory-disk"
        blurRadius={isCovered ? BLUR_RADIUS : 0}
        style={styles.picture}
      />
    </Animated.View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  card: {
    width: CARD_SIZE,
    height: CARD_SIZE,
    borderWidth: 2,
    borderRadius: borderRadius.xs,
    borderColor: colors.elevated,
    overflow: 'hidden',
    backgroundColor: colors.emptyCardBackground,
    pointerEvents: 'none',
  },
  picture: {flex: 1},
}))
