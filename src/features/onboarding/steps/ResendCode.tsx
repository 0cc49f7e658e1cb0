import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {CustomPressable} from '@/ui/buttons'
import {useOnboardingStore} from '../state/onboardingStore'
import {sendPhoneCode} from './sendPhoneCode'

type ResendCodeProps = {secondsToWait: number; onSent: () => void}

/** Sends the code once more, if the last one is some time ago. */
export function ResendCode({secondsToWait, onSent}: ResendCodeProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {isBusy, run} = useOneAtATime()
  const isDisabled = secondsToWait > 0 || isBusy

  async function resend() {
    const {setOtpErrorMessage} = useOnboardingStore.getState()
    try {
      const refusalKey = await sendPhoneCode()
      setOtpErrorMessage(refusalKey && t(refusalKey))
      onSent()
    } catch {
      setOtpErrorMessage(t('onboarding.phone.errors.sendCodeFailed'))
    }
  }

  return (
    <View style={styles.row}>
      <Text style={styles.prompt}>{t('onboarding.confirmCode.retryPrompt')} </Text>
      <CustomPressable
        haptics={false}
        focusable={false}
        accessibilityState={{disabled: isDisabled}}
        disabled={isDisabled}
        hitSlop={10}
        onPress={() => run(resend)}
        style={styles.button}
      >
        <Text style={[styles.action, isDisabled && styles.waiting]}>
          {secondsToWait > 0
            ? t('onboarding.confirmCode.tryAgainIn', {seconds: secondsToWait})
            : t('onboarding.confirmCode.tryAgain')}
        </Text>
      </CustomPressable>
    </View>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
  row: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center'},
  prompt: {...typography.regular, textAlign: 'center', color: colors.tertiary},
  button: {maxWidth: '100%'},
  action: {...typography.regularPlus, textAlign: 'center', color: colors.primary},
  waiting: {color: colors.tertiary},
}))
