import {LinearGradient} from 'expo-linear-gradient'
import {useEffect} from 'react'
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import Animated, {useAnimatedStyle} from 'react-native-reanimated'
import {useReducedMotion} from '@/platform/reducedMotion'
import {createStyles} from '@/platform/theme'
import {joinShimmer, shimmerProgress} from './shimmer'

type SkeletonProps = {
  width?: DimensionValue
  height?: DimensionValue
  /** Goes before the variant's radius. */
  borderRadius?: number
  variant?: 'rounded-square' | 'circular'
  animated?: boolean
  style?: StyleProp<ViewStyle>
}

/** Holds the place of something that is still loading. */
export function Skeleton({
  width = '100%',
  height = 20,
  borderRadius,
  variant = 'rounded-square',
  animated = true,
  style,
}: SkeletonProps) {
  const styles = useStyles()
  const isStill = useReducedMotion()
  const radius = borderRadius === undefined ? styles[variant] : {borderRadius}

  return (
    <View style={[styles.block, radius, {width, height}, style]}>
      {animated && !isStill ? <Shimmer style={radius} /> : null}
    </View>
  )
}

function Shimmer({style}: {style: ViewStyle}) {
  const {width: windowWidth} = useWindowDimensions()
  const bandWidth = windowWidth / 2
  useEffect(joinShimmer, [])

  const sweep = useAnimatedStyle(() => ({
    transform: [{translateX: -bandWidth + shimmerProgress.get() * (windowWidth + 2 * bandWidth)}],
  }))

  return (
    <Animated.View
      testID="skeleton-shimmer"
      style={[bandStyles.band, {width: bandWidth}, style, sweep]}
    >
      <LinearGradient
        colors={lights}
        locations={[0, 0.25, 0.5, 0.75, 1]}
        start={{x: 0, y: 0}}
        end={{x: 1, y: 0}}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  )
}

const lights = [
  'rgba(255, 255, 255, 0)',
  'rgba(255, 255, 255, 0.08)',
  'rgba(255, 255, 255, 0.2)',
  'rgba(255, 255, 255, 0.08)',
  'rgba(255, 255, 255, 0)',
] as const

const bandStyles = StyleSheet.create({
  band: {position: 'absolute', top: 0, left: 0, height: '100%', overflow: 'hidden'},
})

const useStyles = createStyles(({borderRadius, colors}) => ({
  block: {overflow: 'hidden', backgroundColor: colors.elevated},
  'rounded-square': {borderRadius: borderRadius.sm},
  circular: {borderRadius: borderRadius.full},
}))
