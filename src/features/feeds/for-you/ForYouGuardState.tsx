import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Button, LogoSpinner} from '@/ui/buttons'

const TEXT_KEYS = {
  checking: ['home.forYouLoadingTitle', 'home.forYouLoadingSubtitle'],
  repairing: ['home.forYouRepairingTitle', 'home.forYouRepairingSubtitle'],
  error: ['home.forYouErrorTitle', 'home.forYouErrorSubtitle'],
} as const

type ForYouGuardStateProps = {status: keyof typeof TEXT_KEYS; onRetry: () => void}

/** Stands in for the feed while the service prepares it. */
export function ForYouGuardState({status, onRetry}: ForYouGuardStateProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const [titleKey, subtitleKey] = TEXT_KEYS[status]

  return (
    <View style={styles.place}>
      {status === 'error' ? null : <LogoSpinner size={24} tintColor={colors.primary} />}
      <View style={styles.texts}>
        <Text style={styles.title}>{t(titleKey)}</Text>
        <Text style={styles.subtitle}>{t(subtitleKey)}</Text>
      </View>
      {status === 'error' ? (
        <Button variant="outline" size="small" text={t('common.retry')} onPress={onRetry} />
      ) : null}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
    // Seen from a little above the middle.
    paddingBottom: '10%',
    backgroundColor: colors.background,
  },
  texts: {gap: spacing.xxs},
  title: {...typography.largePlus, textAlign: 'center', color: colors.primary},
  subtitle: {...typography.regular, textAlign: 'center', color: colors.tertiary},
}))
