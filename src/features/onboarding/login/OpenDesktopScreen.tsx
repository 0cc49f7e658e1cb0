import {usePreventRemove} from '@react-navigation/native'
import {useTranslation} from 'react-i18next'
import {Text, useWindowDimensions, View} from 'react-native'
import {openOutside} from '@/platform/outside/links'
import {PARTNER_TOOLS_URL} from '@/platform/outside/webLinks'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable, LogoSpinner} from '@/ui/buttons'
import {MaintenanceOrbit} from '@/ui/orbit'

/** The end of the road for accounts that the phone does not serve. */
export function OpenDesktopScreen() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  // The ring of pictures leaves room for a few small words.
  const hasRing = useWindowDimensions().fontScale < 1.2
  usePreventRemove(true, () => {})

  return (
    <View style={styles.page}>
      {hasRing ? <MaintenanceOrbit /> : null}
      <View style={styles.column}>
        <LogoSpinner size={28} durationMs={2000} tintColor={colors.primary} />
        <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
          {t('openDesktop.title')}
        </Text>
        <Text style={[styles.subtitle, hasRing && styles.narrow]}>{t('openDesktop.subtitle')}</Text>
        <CustomPressable
          haptics={false}
          role="link"
          accessibilityLabel={t('openDesktop.openPartnerToolsA11y')}
          onPress={() => void openOutside(PARTNER_TOOLS_URL).catch(() => {})}
        >
          <Text style={styles.link}>{t('openDesktop.linkLabel')}</Text>
        </CustomPressable>
      </View>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.md,
    backgroundColor: colors.background,
  },
  column: {maxWidth: 320, alignItems: 'center', gap: spacing.md},
  title: {...typography.heading.lg, color: colors.primary},
  subtitle: {...typography.regular, textAlign: 'center', color: colors.tertiary},
  narrow: {maxWidth: 180},
  link: {...typography.regularPlus, color: colors.primary},
}))
