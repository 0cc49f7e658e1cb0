import {useEffect} from 'react'
import {StyleSheet} from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import type {ImageSource} from '@/data/repositories/records/images'
import {AppImage} from '@/ui/images'
import {TILE_FLOAT_OFFSET_PX, TILE_INITIAL_STATE, tileBox, type TileConfig} from './tiles'

type TileProps = {
  config: TileConfig
  source: ImageSource
  explosionProgress: SharedValue<number>
  opacityProgress: SharedValue<number>
  floatingEnabled: boolean
  stageTop: number
  stageHeight: number
  stageWidth: number
}

/** A picture that flies from the middle of the stage to its place, and floats there. */
export function Tile({
  config,
  source,
  explosionProgress,
  opacityProgress,
  floatingEnabled,
  stageTop,
  stageHeight,
  stageWidth,
}: TileProps) {
  const {floatDirection, floatDelayMs, floatDurationMs, end, zIndex} = config
  const float = useSharedValue(0)

  useEffect(() => {
    if (!floatingEnabled) return
    const leg = {duration: floatDurationMs, easing: Easing.inOut(Easing.ease)}
    float.set(0)
    float.set(withDelay(floatDelayMs, withRepeat(withTiming(1, leg), -1, true)))
    // It stays where it is, since a tile that comes to rest must not jump.
    return () => cancelAnimation(float)
  }, [float, floatingEnabled, floatDelayMs, floatDurationMs])

  const stage = {top: stageTop, width: stageWidth, height: stageHeight}
  const box = tileBox(end, stage)
  const startX = (TILE_INITIAL_STATE.centerX - end.centerX) * stageWidth
  const startY = (TILE_INITIAL_STATE.centerY - end.centerY) * stageHeight
  const startScale = TILE_INITIAL_STATE.width / end.width

  // A changing scale costs nothing, while a changing size lays out and loads the picture anew.
  const flight = useAnimatedStyle(() => {
    const left = 1 - explosionProgress.get()
    const drift = float.get() * TILE_FLOAT_OFFSET_PX * floatDirection
    return {
      opacity: interpolate(
        opacityProgress.get(),
        [0, 1],
        [TILE_INITIAL_STATE.opacity, end.opacity],
      ),
      transform: [
        {translateX: left * startX},
        {translateY: left * startY + drift},
        {scale: 1 + left * (startScale - 1)},
      ],
    }
  })

  return (
    <Animated.View style={[styles.tile, box, {zIndex}, flight]} testID={`intro-tile-${config.id}`}>
      <AppImage source={source} contentFit="cover" loading="eager" style={styles.picture} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  tile: {position: 'absolute', overflow: 'hidden'},
  picture: {width: '100%', height: '100%', transform: [{scale: 1.03}]},
})
