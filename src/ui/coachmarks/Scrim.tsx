import type {ReactNode} from 'react'
import {type StyleProp, Text, type TextStyle, View, type ViewStyle} from 'react-native'
import Animated, {type AnimatedStyle, FadeIn, ReduceMotion} from 'react-native-reanimated'
import {createStyles} from '@/platform/theme'

const SCRIM_FADE_MS = 175

type ScrimProps = {
  pointer: ReactNode
  label?: string
  labelLines: number
  maxWidth: ViewStyle['maxWidth']
  style?: StyleProp<AnimatedStyle<ViewStyle>>
}

/** Darkens what a coachmark lies on and shows its hand and label. */
export function Scrim({pointer, label, labelLines, maxWidth, style}: ScrimProps) {
  const styles = useStyles()

  return (
    <Animated.View
      entering={FadeIn.duration(SCRIM_FADE_MS).reduceMotion(ReduceMotion.Never)}
      style={[styles.scrim, style]}
    >
      <View style={[styles.column, {maxWidth}]}>
        {pointer}
        {label ? (
          <Text
            allowFontScaling={false}
            numberOfLines={labelLines}
            style={styles.label as TextStyle}
          >
            {label}
          </Text>
        ) : null}
      </View>
    </Animated.View>
  )
}

const useStyles = createStyles(({colorPalette, spacing, typography}) => ({
  scrim: {
    position: 'absolute',
    inset: 0,
    zIndex: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.black80,
    pointerEvents: 'none',
  },
  column: {alignItems: 'center', gap: spacing.xs},
  label: {...typography.largePlus, textAlign: 'center', color: colorPalette.white},
}))
