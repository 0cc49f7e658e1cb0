import {useState, useSyncExternalStore} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, useWindowDimensions} from 'react-native'
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {Size} from '@/platform/geometry'
import {createStyles} from '@/platform/theme'
import {type CanvasCamera, viewportRect} from '../camera/camera'
import type {CameraValues} from '../camera/useCamera'
import {useCameraSteps} from '../camera/useCameraSteps'
import {type useWorldMotion, WorldLayer} from '../camera/WorldLayer'
import type {ReadyPictures} from '../readyPictures'
import {type CanvasWorld, instancesWithin, nearestFirst} from '../world/world'
import {OPEN_PILL_HEIGHT, OPEN_PILL_INSET, OPEN_PILL_SCALE, OPEN_PILL_WIDTH} from './pill'

/** They exist a little before they show. */
const MOUNT_SCALE = 2.15
const OPEN_PILL_HIDE_SCALE = 2.32
const OPEN_PILL_OPACITY = {duration: 140}
const MAX_PILLS = 24
const STEP = 100
const hearNothing = () => () => {}

type OpenPillsProps = {
  world: CanvasWorld
  camera: CameraValues
  viewport: Size
  motion: ReturnType<typeof useWorldMotion>
  openProgress: SharedValue<number>
  pictures: ReadyPictures
  onOpen: (element: ElementTileItem) => void
}

/** Near to the pictures, each has a button that opens it. */
export function OpenPills({
  world,
  camera,
  viewport,
  motion,
  openProgress,
  pictures,
  onOpen,
}: OpenPillsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {fontScale} = useWindowDimensions()
  const [view, setView] = useState<CanvasCamera | null>(null)
  useCameraSteps(camera, STEP, next => setView(next.scale < MOUNT_SCALE ? null : next))
  // A picture may come after the camera has come to rest.
  useSyncExternalStore(view ? pictures.subscribe : hearNothing, pictures.getCount)

  const isVisible = useSharedValue(false)
  useAnimatedReaction(
    () => {
      if (openProgress.get() > 0.001) return false
      return camera.scale.get() >= (isVisible.get() ? OPEN_PILL_HIDE_SCALE : OPEN_PILL_SCALE)
    },
    next => isVisible.set(next),
  )
  const fadeStyle = useAnimatedStyle(() => ({
    opacity: withTiming(isVisible.get() ? 1 : 0, OPEN_PILL_OPACITY),
  }))
  // As large at every zoom.
  const sizeStyle = useAnimatedStyle(() => ({
    transform: [
      {scale: fontScale / camera.scale.get()},
      {translateX: -OPEN_PILL_INSET},
      {translateY: OPEN_PILL_INSET},
    ],
  }))

  if (!view) return null
  const ready = instancesWithin(world, viewportRect(view, viewport)).filter(({element}) =>
    pictures.has(element.id),
  )
  const nearest = nearestFirst(ready, {x: view.camX, y: view.camY}, viewport)

  return (
    <Animated.View style={[StyleSheet.absoluteFill, fadeStyle]}>
      <WorldLayer motion={motion}>
        {nearest.slice(0, MAX_PILLS).map(({instanceKey, element, worldX, worldY, width}) => (
          <Animated.View
            key={instanceKey}
            accessible
            // Browsers would scroll the canvas to the next one, and no key opens it.
            focusable={false}
            role="button"
            accessibilityLabel={t('canvas.open')}
            // A screen reader activates without touching.
            accessibilityActions={[{name: 'activate'}]}
            onAccessibilityAction={() => onOpen(element)}
            style={[styles.pill, {left: worldX + width - OPEN_PILL_WIDTH, top: worldY}, sizeStyle]}
          >
            <Text style={styles.label} allowFontScaling={false}>
              {t('canvas.open')}
            </Text>
          </Animated.View>
        ))}
      </WorldLayer>
    </Animated.View>
  )
}

const useStyles = createStyles(({borderRadius, colors, typography}) => ({
  pill: {
    position: 'absolute',
    width: OPEN_PILL_WIDTH,
    height: OPEN_PILL_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.primary,
    transformOrigin: 'top right',
  },
  label: {...typography.captionPlus, color: colors.background},
}))
