import {useTranslation} from 'react-i18next'
import {Text} from 'react-native'
import {openInAppBrowser} from '@/platform/outside/openInAppBrowser'
import {PRIVACY_POLICY_URL, TERMS_OF_SERVICE_URL} from '@/platform/outside/webLinks'
import {createStyles} from '@/platform/theme'

export function LegalNotice() {
  const {t} = useTranslation()
  const styles = useStyles()

  return (
    <Text maxFontSizeMultiplier={1.5} style={styles.notice}>
      {t('onboarding.termsAgreement')}
      {'\n'}
      <WebLink text={t('onboarding.termsOfService')} address={TERMS_OF_SERVICE_URL} />{' '}
      {t('onboarding.and')}{' '}
      <WebLink text={t('onboarding.privacyPolicy')} address={PRIVACY_POLICY_URL} />.
    </Text>
  )
}

function WebLink({text, address}: {text: string; address: string}) {
  const styles = useStyles()
  return (
    <Text role="link" style={styles.link} onPress={() => void openInAppBrowser(address)}>
      {text}
    </Text>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
  notice: {...typography.body.xxs, color: colors.secondary, textAlign: 'center'},
  link: {textDecorationLine: 'underline'},
}))
