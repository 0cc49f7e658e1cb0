import {Image} from 'expo-image'
import {useEffect} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import {assetNumber} from '@/platform/pictures/assetNumber'
import {useReducedMotion} from '@/platform/reducedMotion'

const TURN_MS = 50_000
const TILE_SIZE = 75

const pictures = [
  require('../../../assets/images/maintenance/maintenance-1.png'),
  require('../../../assets/images/maintenance/maintenance-2.png'),
  require('../../../assets/images/maintenance/maintenance-3.png'),
  require('../../../assets/images/maintenance/maintenance-4.png'),
  require('../../../assets/images/maintenance/maintenance-5.png'),
  require('../../../assets/images/maintenance/maintenance-6.png'),
  require('../../../assets/images/maintenance/maintenance-7.png'),
  require('../../../assets/images/maintenance/maintenance-8.png'),
].map(assetNumber)

/** Eight pictures on a slowly turning ring around the middle of the screen. */
export function MaintenanceOrbit() {
  const {width, height} = useWindowDimensions()
  const radius = Math.min(width, height) / 2
  const reducedMotion = useReducedMotion()
  const turn = useSharedValue(0)

  useEffect(() => {
    if (reducedMotion) return
    turn.set(withRepeat(withTiming(360, {duration: TURN_MS, easing: Easing.linear}), -1))
    return () => {
      cancelAnimation(turn)
      turn.set(0)
    }
  }, [turn, reducedMotion])

  const ringStyle = useAnimatedStyle(() => ({transform: [{rotate: `${turn.get()}deg`}]}))

  return (
    <View style={styles.screen} aria-hidden>
      <Animated.View style={ringStyle}>
        {pictures.map((picture, index) => {
          // The first stands at the top, and each turns its top edge outwards.
          const transform = [
            {rotate: `${(360 / pictures.length) * index}deg`},
            {translateY: -radius},
          ]
          return (
            <View key={picture} style={[styles.tile, {transform}]}>
              <Image source={picture} contentFit="cover" style={styles.picture} />
            </View>
          )
        })}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  tile: {
    position: 'absolute',
    width: TILE_SIZE,
    height: TILE_SIZE,
    left: -TILE_SIZE / 2,
    top: -TILE_SIZE / 2,
  },
  picture: {flex: 1, borderRadius: 2},
})
