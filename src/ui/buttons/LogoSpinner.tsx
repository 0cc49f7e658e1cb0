import type {StyleProp, ViewStyle} from 'react-native'
import Animated, {type AnimatedStyle, css} from 'react-native-reanimated'
import {Logo} from './Logo'

const LOGO_SPINNER_DEFAULT_SIZE = 18
const LOGO_SPINNER_DEFAULT_DURATION_MS = 1200

type LogoSpinnerProps = {
  size?: number
  /** The time of one turn. */
  durationMs?: number
  tintColor?: string
  style?: StyleProp<AnimatedStyle<ViewStyle>>
}

const fullTurn = {from: {transform: [{rotate: '0deg'}]}, to: {transform: [{rotate: '360deg'}]}}

/** The app's activity indicator: its mark, turning. */
export function LogoSpinner({
  size = LOGO_SPINNER_DEFAULT_SIZE,
  durationMs = LOGO_SPINNER_DEFAULT_DURATION_MS,
  tintColor,
  style,
}: LogoSpinnerProps) {
  return (
    <Animated.View
      style={[styles.turning, {width: size, height: size, animationDuration: durationMs}, style]}
    >
      <Logo width={size} height={(size * 23) / 20} color={tintColor} />
    </Animated.View>
  )
}

const styles = css.create({
  turning: {
    alignItems: 'center',
    justifyContent: 'center',
    animationName: fullTurn,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
})
