import {useTranslation} from 'react-i18next'
import {type LayoutChangeEvent, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {LegalNotice} from './LegalNotice'
import {StepDots} from './StepDots'

type IntroFooterProps = {
  onStart: () => void
  activeStep: number
  numberOfSteps: number
  lastStepIndex?: number
  useSlideWhiteTheme: boolean
  onControlsLayout: (event: LayoutChangeEvent) => void
}

/** The one button that leads through the intro. */
export function IntroFooter({
  onStart,
  activeStep,
  numberOfSteps,
  lastStepIndex,
  useSlideWhiteTheme,
  onControlsLayout,
}: IntroFooterProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors, colorPalette, spacing} = useTheme()
  const paddingBottom = useSafeAreaInsets().bottom + spacing.md

  return (
    <View style={styles.footer}>
      {activeStep === 0 && <LegalNotice />}
      <View style={[styles.controls, {paddingBottom}]} onLayout={onControlsLayout}>
        <Button
          text={t(activeStep === lastStepIndex ? 'onboarding.getStarted' : 'onboarding.start')}
          size="regular"
          backgroundColor={useSlideWhiteTheme ? colorPalette.white : colors.primary}
          textColor={useSlideWhiteTheme ? colorPalette.gray900 : colors.inverted}
          style={[styles.button, useSlideWhiteTheme && styles.whiteButton]}
          onPress={onStart}
        />
        <StepDots
          activeStep={activeStep}
          numberOfSteps={numberOfSteps}
          useSlideWhiteTheme={useSlideWhiteTheme}
        />
      </View>
    </View>
  )
}

const useStyles = createStyles(({shadows, spacing}) => ({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 1,
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
    pointerEvents: 'box-none',
  },
  controls: {alignItems: 'center', gap: spacing.md, pointerEvents: 'box-none'},
  button: {paddingHorizontal: 40},
  // Sets it off until the page behind has turned dark.
  whiteButton: {boxShadow: shadows.strong},
}))
