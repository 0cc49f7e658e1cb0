import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {type StyleProp, Text, View, type ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable, IconButton} from '@/ui/buttons'
import {useOnboardingStore} from '../state/onboardingStore'
import {ONBOARDING_ELEMENT_FADE_DURATION, ONBOARDING_PROGRESS_BY_STEP} from '../state/steps'
import {ArrowLeftIcon} from './ArrowLeftIcon'
import {OnboardingProgressBar} from './OnboardingProgressBar'
import {useStepBack} from './useStepBack'

export type OnboardingStepHeaderProps = {
  visible?: boolean
  progressHidden?: boolean
  rightActionLabel?: string
  onRightActionPress?: () => void
}

export function OnboardingStepHeader({
  visible = true,
  progressHidden = false,
  rightActionLabel,
  onRightActionPress,
}: OnboardingStepHeaderProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const {isBackShown, goBack} = useStepBack()
  const progressStep = useOnboardingStore(state => state.progressStep)
  const hasRightAction = rightActionLabel !== undefined || onRightActionPress !== undefined

  return (
    <View style={styles.bar}>
      <Fading visible={visible && isBackShown} style={styles.end}>
        <IconButton
          Icon={<ArrowLeftIcon size={20} color={colors.tertiary} />}
          accessibilityLabel={t('common.back')}
          focusable={false}
          onPress={goBack}
        />
      </Fading>
      <Fading visible={visible && !progressHidden} testID="onboarding.progress">
        <OnboardingProgressBar milestone={ONBOARDING_PROGRESS_BY_STEP[progressStep]} />
      </Fading>
      <Fading visible={visible && hasRightAction} style={[styles.end, styles.rightEnd]}>
        {hasRightAction && (
          <CustomPressable
            role="button"
            focusable={false}
            hitSlop={10}
            onPress={() => onRightActionPress?.()}
          >
            <Text numberOfLines={1} style={styles.action}>
              {rightActionLabel}
            </Text>
          </CustomPressable>
        )}
      </Fading>
    </View>
  )
}

type FadingProps = {
  visible: boolean
  style?: StyleProp<ViewStyle>
  testID?: string
  children: ReactNode
}

function Fading({visible, style, testID, children}: FadingProps) {
  const styles = useStyles()
  return (
    <Animated.View
      testID={testID}
      aria-hidden={!visible}
      importantForAccessibility={visible ? 'auto' : 'no-hide-descendants'}
      style={[
        style,
        styles.fading,
        {opacity: visible ? 1 : 0, pointerEvents: visible ? 'auto' : 'none'},
      ]}
    >
      {children}
    </Animated.View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  bar: {
    width: '100%',
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.md,
  },
  end: {width: 60, height: 40, justifyContent: 'center'},
  rightEnd: {alignItems: 'flex-end'},
  fading: {transitionProperty: 'opacity', transitionDuration: ONBOARDING_ELEMENT_FADE_DURATION},
  action: {...typography.largePlus, color: colors.primary},
}))
