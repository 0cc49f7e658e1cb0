import {useTranslation} from 'react-i18next'
import {ActivityIndicator, Text, View} from 'react-native'
import {repositories} from '@/data/repositories/repositories'
import {createStyles, useTheme} from '@/platform/theme'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {CustomPressable} from '@/ui/buttons'
import {appAlert} from '@/ui/feedback'
import {useCountdown} from '../useCountdown'

const COOLDOWN_SECONDS = 30

type ForgotPasswordProps = {identifier: string; onError: (message: string | null) => void}

/** Asks for a reset message, at most every half minute. */
export function ForgotPassword({identifier, onError}: ForgotPasswordProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const {isBusy, run} = useOneAtATime()
  const [seconds, startCountdown] = useCountdown(0)

  function ask() {
    if (!identifier) return onError(t('onboarding.login.enterEmailOrUsernameFirst'))
    appAlert(
      t('onboarding.login.resetEmailConfirmationTitle'),
      t('onboarding.login.resetEmailConfirmation', {email: identifier}),
      [
        {text: t('common.cancel'), style: 'cancel'},
        {text: t('common.send'), onPress: () => run(send)},
      ],
    )
  }

  async function send() {
    const isSent = await repositories.auth.requestPasswordReset(identifier).catch(() => false)
    if (!isSent) return onError(t('onboarding.login.resetEmailFailed'))

    startCountdown(COOLDOWN_SECONDS)
    appAlert(
      t('onboarding.login.checkYourEmail'),
      t('onboarding.login.resetLinkSent', {identifier}),
      [{text: t('common.ok')}],
    )
  }

  if (seconds > 0) {
    return (
      <View style={styles.row}>
        <Text style={styles.countdown}>
          {t('onboarding.login.resendAvailableInSeconds', {seconds})}
        </Text>
      </View>
    )
  }
  return (
    <View style={styles.row}>
      <CustomPressable
        haptics={false}
        focusable={false}
        disabled={isBusy}
        hitSlop={10}
        onPress={ask}
        style={styles.button}
      >
        <Text style={styles.link}>{t('onboarding.login.forgotPassword')}</Text>
      </CustomPressable>
      {isBusy && <ActivityIndicator size="small" color={colors.tertiary} />}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    minHeight: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
  },
  button: {flexShrink: 1},
  link: {...typography.regularPlus, textAlign: 'center', color: colors.primary},
  countdown: {...typography.regular, textAlign: 'center', color: colors.tertiary},
}))
