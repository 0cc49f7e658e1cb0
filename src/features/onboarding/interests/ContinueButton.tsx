import {useTranslation} from 'react-i18next'
import {ActivityIndicator, Text, View} from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import {createStyles, useTheme} from '@/platform/theme'
import {playHapticAlways} from '@/platform/touch-and-keys/haptics'
import {CustomPressable} from '@/ui/buttons'

type ContinueButtonProps = {
  count: number
  required: number
  isSubmitting: boolean
  onPress: () => void
}

/** Counts the chosen topics, and shakes its head while there are too few. */
export function ContinueButton({count, required, isSubmitting, onPress}: ContinueButtonProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const isComplete = count === required
  const offset = useSharedValue(0)
  const shaken = useAnimatedStyle(() => ({transform: [{translateX: offset.get()}]}))

  function press() {
    if (isComplete) return onPress()
    playHapticAlways('error')
    offset.set(withSequence(...SHAKE.map(x => withTiming(x, SHAKE_LEG))))
  }

  return (
    <Animated.View style={[styles.footer, shaken]}>
      <CustomPressable
        accessibilityLabel={`${t('common.continue')}, ${count} / ${required}`}
        // Pressed too early, it still answers.
        aria-disabled={!isComplete}
        busy={isSubmitting}
        haptics={isComplete}
        onPress={press}
        style={styles.button}
      >
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.label, styles.action]}>
          {t('common.continue')}
        </Text>
        {isSubmitting ? (
          <ActivityIndicator color={colors.inverted} />
        ) : (
          <View style={styles.counter}>
            <Text style={styles.label}>{count}</Text>
            <Text style={[styles.label, !isComplete && styles.open]}>{` / ${required}`}</Text>
          </View>
        )}
      </CustomPressable>
    </Animated.View>
  )
}

const SHAKE = [-8, 8, -6, 6, 0]
const SHAKE_LEG = {duration: 50, easing: Easing.linear}

const useStyles = createStyles(({borderRadius, colors, size, spacing, typography}) => ({
  footer: {paddingHorizontal: spacing.xl, paddingTop: spacing.sm, paddingBottom: spacing.md},
  button: {
    minHeight: size.xl,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
    paddingHorizontal: spacing.xl,
    borderRadius: borderRadius.full,
    backgroundColor: colors.primary,
  },
  counter: {flexDirection: 'row'},
  label: {...typography.buttonLarge, color: colors.inverted},
  action: {flexShrink: 1},
  open: {color: colors.tertiary},
}))
