import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {openOutside} from '@/platform/outside/links'
import {INSTAGRAM_URL, X_URL} from '@/platform/outside/webLinks'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {InstagramIcon, XIcon} from '@/ui/icons'
import {GateScreenLayout} from './GateScreenLayout'

export function MaintenancePage() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {primary} = useTheme().colors

  return (
    <GateScreenLayout
      page="maintenance"
      title={t('maintenance.title')}
      subtitle={t('maintenance.subtitle')}
    >
      <View style={styles.row}>
        <SocialButton label={t('maintenance.openInstagramA11y')} url={INSTAGRAM_URL}>
          <InstagramIcon size={16} color={primary} />
        </SocialButton>
        <SocialButton label={t('maintenance.openXA11y')} url={X_URL}>
          <XIcon size={12} color={primary} />
        </SocialButton>
      </View>
    </GateScreenLayout>
  )
}

type SocialButtonProps = {label: string; url: string; children: ReactNode}

function SocialButton({label, url, children}: SocialButtonProps) {
  const styles = useStyles()

  return (
    <CustomPressable
      role="link"
      accessibilityLabel={label}
      hitSlop={8}
      onPress={() => openOutside(url).catch(() => {})}
      style={styles.button}
    >
      {children}
    </CustomPressable>
  )
}

const useStyles = createStyles(({colors, spacing, borderRadius}) => ({
  row: {flexDirection: 'row', gap: spacing.sm},
  button: {
    width: 32,
    height: 32,
    borderRadius: borderRadius.full,
    borderWidth: 0.5,
    borderColor: colors.disabled,
    alignItems: 'center',
    justifyContent: 'center',
  },
}))
