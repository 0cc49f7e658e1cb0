import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {useOnboardingStore} from '../state/onboardingStore'
import {useCountdown} from '../useCountdown'
import {sendPhoneCode} from './sendPhoneCode'

const WAIT_SECONDS = 60

/** Sends the code once more, at most once a minute. */
export function ResendCode() {
  const {t} = useTranslation()
  const styles = useStyles()
  const [seconds, startCountdown] = useCountdown(WAIT_SECONDS)
  const [isSending, setSending] = useState(false)
  const isDisabled = seconds > 0 || isSending

  async function resend() {
    const {setOtpErrorMessage} = useOnboardingStore.getState()
    setSending(true)
    try {
      const refusalKey = await sendPhoneCode()
      setOtpErrorMessage(refusalKey && t(refusalKey))
      startCountdown(WAIT_SECONDS)
    } catch {
      setOtpErrorMessage(t('onboarding.phone.errors.sendCodeFailed'))
    } finally {
      setSending(false)
    }
  }

  return (
    <View style={styles.row}>
      <Text style={styles.prompt}>{t('onboarding.confirmCode.retryPrompt')} </Text>
      <CustomPressable
        haptics={false}
        focusable={false}
        accessibilityRole="button"
        accessibilityState={{disabled: isDisabled}}
        disabled={isDisabled}
        hitSlop={10}
        onPress={() => void resend()}
      >
        <Text style={[styles.action, isDisabled && styles.waiting]}>
          {seconds > 0
            ? t('onboarding.confirmCode.tryAgainIn', {seconds})
            : t('onboarding.confirmCode.tryAgain')}
        </Text>
      </CustomPressable>
    </View>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
  row: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center'},
  prompt: {...typography.regular, color: colors.tertiary},
  action: {...typography.regularPlus, color: colors.primary},
  waiting: {color: colors.tertiary},
}))
