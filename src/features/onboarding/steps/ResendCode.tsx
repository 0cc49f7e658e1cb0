import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {useOnboardingStore} from '../state/onboardingStore'
import {sendPhoneCode} from './sendPhoneCode'

type ResendCodeProps = {secondsToWait: number; onSent: () => void}

/** Sends the code once more, if the last one is some time ago. */
export function ResendCode({secondsToWait, onSent}: ResendCodeProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const [isSending, setSending] = useState(false)
  const isDisabled = secondsToWait > 0 || isSending

  async function resend() {
    const {setOtpErrorMessage} = useOnboardingStore.getState()
    setSending(true)
    try {
      const refusalKey = await sendPhoneCode()
      setOtpErrorMessage(refusalKey && t(refusalKey))
      onSent()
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
        role="button"
        accessibilityState={{disabled: isDisabled}}
        disabled={isDisabled}
        hitSlop={10}
        onPress={() => void resend()}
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
  prompt: {...typography.regular, color: colors.tertiary},
  action: {...typography.regularPlus, color: colors.primary},
  waiting: {color: colors.tertiary},
}))
