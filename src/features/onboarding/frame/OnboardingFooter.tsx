import {type ReactNode, useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, View} from 'react-native'
import Animated, {useAnimatedStyle} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {outOfReach} from '@/platform/accessibility'
import {createStyles} from '@/platform/theme'
import {KEEPS_FOCUS} from '@/platform/touch-and-keys/keepsFocus'
import {Button} from '@/ui/buttons'
import {useOnboardingStore} from '../state/onboardingStore'
import {ONBOARDING_ELEMENT_FADE_DURATION} from '../state/steps'
import {unlessSecondTap} from './secondTap'
import {useContinuedLook} from './useContinuedLook'
import {useKeyboardLift} from './useKeyboardLift'

export type OnboardingFooterProps = {
  /** False lets it fade away. */
  isCurrent?: boolean
  onPress: () => void
  text?: string
  /** Above the button. */
  content?: ReactNode
  visible?: boolean
  /** Shows the content at once instead of fading it in. */
  disableInitialAnimation?: boolean
  loadingOverride?: boolean
  disabledOverride?: boolean
  /** A focusable button takes the focus from the field, and the keyboard goes. */
  buttonFocusable?: boolean
  buttonOnPressIn?: () => void
  buttonOnPressOut?: () => void
  onHeight?: (height: number) => void
}

/** The button that takes the step, riding on the keyboard. */
export function OnboardingFooter({
  isCurrent = true,
  onPress,
  text,
  content,
  visible = true,
  disableInitialAnimation = false,
  loadingOverride,
  disabledOverride,
  buttonFocusable = false,
  buttonOnPressIn,
  buttonOnPressOut,
  onHeight,
}: OnboardingFooterProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const isSubmitting = useOnboardingStore(state => state.isSubmitting)
  const canContinue = useOnboardingStore(state => state.canContinue)
  const isLoading = loadingOverride ?? isSubmitting

  const hasAppeared = useHasAppeared()
  const canPress = isCurrent && !(disabledOverride ?? (!canContinue || isLoading))
  const isDisabled = useContinuedLook(!canPress, hasAppeared)
  const isContentShown = visible && (hasAppeared || disableInitialAnimation)
  const lift = useKeyboardLift()
  const onKeyboard = useAnimatedStyle(() => ({transform: [{translateY: -lift.get()}]}))

  return (
    <Animated.View
      {...outOfReach(!isCurrent)}
      onLayout={({nativeEvent}) => onHeight?.(nativeEvent.layout.height)}
      style={[
        styles.footer,
        {paddingBottom: bottom + FOOTER_GAP, opacity: isCurrent ? 1 : 0},
        onKeyboard,
      ]}
    >
      {content ? (
        <Animated.View
          style={[
            styles.content,
            {opacity: isContentShown ? 1 : 0, pointerEvents: visible ? 'auto' : 'none'},
          ]}
        >
          {content}
        </Animated.View>
      ) : null}
      {visible ? (
        <View>
          <Button
            text={text ?? t('common.continue')}
            size="extraLarge"
            fullWidth
            loading={isLoading}
            disabled={isDisabled}
            focusable={buttonFocusable}
            onPress={() => unlessSecondTap(onPress)}
            onPressIn={buttonOnPressIn}
            onPressOut={buttonOnPressOut}
          />
          {/* Browsers tell nobody of a tap on a disabled button, and take the focus from the field. */}
          {isDisabled ? <View {...KEEPS_FOCUS} style={StyleSheet.absoluteFill} /> : null}
        </View>
      ) : (
        <View style={styles.buttonPlace} />
      )}
    </Animated.View>
  )
}

/** False for the first frame, from which a fade can start. */
function useHasAppeared(): boolean {
  const [hasAppeared, setAppeared] = useState(false)
  useEffect(() => {
    const frame = requestAnimationFrame(() => setAppeared(true))
    return () => cancelAnimationFrame(frame)
  }, [])
  return hasAppeared
}

const FOOTER_GAP = 16

const useStyles = createStyles(({size, spacing}) => ({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: spacing.xl,
    transitionProperty: 'opacity',
    transitionDuration: ONBOARDING_ELEMENT_FADE_DURATION,
    pointerEvents: 'box-none',
  },
  content: {
    marginBottom: spacing.sm,
    transitionProperty: 'opacity',
    transitionDuration: ONBOARDING_ELEMENT_FADE_DURATION,
    transitionTimingFunction: 'ease-in-out',
  },
  buttonPlace: {height: size.xl},
}))
