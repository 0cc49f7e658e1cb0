import {View} from 'react-native'
import Animated from 'react-native-reanimated'
import {useReducedMotion} from '@/platform/reducedMotion'
import {createStyles, useTheme} from '@/platform/theme'

const TRANSITION_MS = 500

type StepDotsProps = {activeStep: number; numberOfSteps: number; useSlideWhiteTheme: boolean}

export function StepDots({activeStep, numberOfSteps, useSlideWhiteTheme}: StepDotsProps) {
  const styles = useStyles()
  const {colors, colorPalette} = useTheme()
  const transitionDuration = useReducedMotion() ? 0 : TRANSITION_MS

  function look(step: number) {
    const isCurrent = step === activeStep
    const themeColor = isCurrent ? colors.primary : colors.surfaceInverted
    return {
      flexGrow: isCurrent ? 3 : 1,
      opacity: isCurrent ? 1 : 0.2,
      backgroundColor: useSlideWhiteTheme ? colorPalette.white : themeColor,
    }
  }

  return (
    <View style={[styles.row, {width: 11 * numberOfSteps + 23}]}>
      {Array.from({length: numberOfSteps}, (_, step) => (
        <Animated.View key={step} style={[styles.dot, {transitionDuration}, look(step)]} />
      ))}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, spacing}) => ({
  row: {flexDirection: 'row', gap: spacing.xxs},
  dot: {
    flexBasis: 0,
    height: 3,
    borderRadius: borderRadius.full,
    transitionProperty: ['flexGrow', 'opacity', 'backgroundColor'],
    transitionTimingFunction: 'ease-in-out',
  },
}))
