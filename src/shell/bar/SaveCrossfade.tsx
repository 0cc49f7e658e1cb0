import {useEffect, useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {Text} from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {useReducedMotion} from '@/platform/reducedMotion'
import {createStyles, useTheme} from '@/platform/theme'
import {CheckIcon} from '@/ui/icons'

const SAVE_CROSSFADE_MS = 375
const TAB_BAR_ELEMENT_SAVE_SHRINK_SCALE = 0.7

const timing = {duration: SAVE_CROSSFADE_MS, easing: Easing.inOut(Easing.bezierFn(0.42, 0, 1, 1))}

/** "Save" shrinks away, then "Saved" grows in its place. */
export function SaveCrossfade({saved, elementId}: {saved: boolean; elementId: string}) {
  const styles = useStyles()
  const {inverted} = useTheme().colors
  const {t} = useTranslation()
  const reducedMotion = useReducedMotion()
  const progress = useSharedValue(saved ? 1 : 0)
  const shown = useRef({elementId, saved})

  useEffect(() => {
    // Another element simply shows how it stands.
    const isChange = shown.current.elementId === elementId && shown.current.saved !== saved
    shown.current = {elementId, saved}
    const target = saved ? 1 : 0
    progress.set(isChange && !reducedMotion ? withTiming(target, timing) : target)
  }, [progress, saved, elementId, reducedMotion])

  const saveStyle = useAnimatedStyle(() => {
    const gone = 2 * Math.min(progress.get(), 0.5)
    return layerStyle(1 - gone)
  })
  const savedStyle = useAnimatedStyle(() => {
    const come = 2 * Math.max(progress.get() - 0.5, 0)
    return layerStyle(come)
  })

  return (
    <>
      <Animated.View style={[styles.layer, saveStyle]}>
        <Text numberOfLines={1} allowFontScaling={false} style={styles.text}>
          {t('element.saveAction')}
        </Text>
      </Animated.View>
      <Animated.View style={[styles.layer, savedStyle]}>
        <CheckIcon size={24} color={inverted} />
        <Text numberOfLines={1} allowFontScaling={false} style={styles.text}>
          {t('element.saved')}
        </Text>
      </Animated.View>
    </>
  )
}

function layerStyle(presence: number) {
  'worklet'
  const scale =
    TAB_BAR_ELEMENT_SAVE_SHRINK_SCALE + (1 - TAB_BAR_ELEMENT_SAVE_SHRINK_SCALE) * presence
  return {opacity: presence, transform: [{scale}]}
}

const useStyles = createStyles(({colors, typography, spacing}) => ({
  layer: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    pointerEvents: 'none',
  },
  text: {...typography.largePlus, color: colors.inverted},
}))
