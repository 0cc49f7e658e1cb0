import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Button, LogoSpinner} from '@/ui/buttons'
import {FeedMessage} from '@/ui/feed'

const TEXT_KEYS = {
  checking: ['home.forYouLoadingTitle', 'home.forYouLoadingSubtitle'],
  repairing: ['home.forYouRepairingTitle', 'home.forYouRepairingSubtitle'],
  error: ['home.forYouErrorTitle', 'home.forYouErrorSubtitle'],
} as const

type ForYouGuardStateProps = {
  topInset: number
  status: keyof typeof TEXT_KEYS
  onRetry: () => void
}

/** Stands in for the feed while the service prepares it. */
export function ForYouGuardState({topInset, status, onRetry}: ForYouGuardStateProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const [titleKey, subtitleKey] = TEXT_KEYS[status]
  const hasFailed = status === 'error'

  return (
    <View style={styles.raised}>
      <FeedMessage
        topInset={topInset}
        icon={hasFailed ? null : <LogoSpinner size={24} tintColor={colors.primary} />}
        title={t(titleKey)}
        subtitle={t(subtitleKey)}
      >
        {hasFailed ? (
          <Button variant="outline" size="small" text={t('common.retry')} onPress={onRetry} />
        ) : null}
      </FeedMessage>
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  // Seen from a little above the middle.
  raised: {flex: 1, paddingBottom: '10%', backgroundColor: colors.background},
}))
