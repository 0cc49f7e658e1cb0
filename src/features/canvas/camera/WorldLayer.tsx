import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import Animated, {useAnimatedStyle} from 'react-native-reanimated'
import type {Size} from '@/platform/geometry'
import type {CameraValues} from './useCamera'

/** Moves any number of layers at the price of one. */
export function useWorldMotion({camX, camY, scale}: CameraValues, {width, height}: Size) {
  const place = useAnimatedStyle(() => ({
    transform: [
      {translateX: (width / 2 - camX.get()) * scale.get()},
      {translateY: (height / 2 - camY.get()) * scale.get()},
    ],
  }))
  const zoom = useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}))
  return {place, zoom}
}

type WorldLayerProps = {motion: ReturnType<typeof useWorldMotion>; children: ReactNode}

/**
 * Its children stand at their places in the world. Panning moves the outer view alone, which browsers
 * then need not paint again. Both fill the window, as a view without size may lose its children.
 */
export function WorldLayer({motion, children}: WorldLayerProps) {
  return (
    <Animated.View style={[styles.moving, motion.place]}>
      <Animated.View style={[StyleSheet.absoluteFill, motion.zoom]}>{children}</Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  // Only browsers know the last one.
  moving: {position: 'absolute', inset: 0, willChange: 'transform'} as object,
})
