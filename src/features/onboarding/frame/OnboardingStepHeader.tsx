import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {type StyleProp, Text, View, type ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'
import {outOfReach} from '@/platform/accessibility'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable, IconButton} from '@/ui/buttons'
import {useLargeText} from '@/ui/layout'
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
  const isLarge = useLargeText()
  const {isBackShown, goBack} = useStepBack()
  const progressStep = useOnboardingStore(state => state.progressStep)
  const hasRightAction = rightActionLabel !== undefined || onRightActionPress !== undefined

  return (
    <View style={styles.bar}>
      <Fading visible={visible && isBackShown} style={[styles.end, isLarge && styles.narrow]}>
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
            focusable={false}
            hitSlop={10}
            onPress={() => onRightActionPress?.()}
            style={styles.rightAction}
          >
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.action}>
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
      {...outOfReach(!visible)}
      style={[style, styles.fading, {opacity: visible ? 1 : 0}]}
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
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  end: {flex: 1, minHeight: 40, justifyContent: 'center'},
  // Leaves its room to the words at the other end.
  narrow: {flexGrow: 0, flexBasis: 40},
  rightEnd: {alignItems: 'flex-end'},
  rightAction: {maxWidth: '100%'},
  fading: {transitionProperty: 'opacity', transitionDuration: ONBOARDING_ELEMENT_FADE_DURATION},
  action: {...typography.largePlus, color: colors.primary},
}))
