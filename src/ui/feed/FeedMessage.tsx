import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {TextKey} from '@/i18n/texts'
import {createStyles} from '@/platform/theme'
import {Button, type ButtonSize, type ButtonVariant} from '@/ui/buttons'

type FeedErrorStateProps = {
  topInset?: number
  onRetry: () => void
  titleKey?: TextKey
  subtitleKey?: TextKey
  retryKey?: TextKey
  buttonVariant?: ButtonVariant
  buttonSize?: ButtonSize
}

/** In place of every list whose first page could not be loaded. */
export function FeedErrorState({
  topInset,
  onRetry,
  titleKey = 'common.error',
  subtitleKey = 'errors.pleaseTryAgain',
  retryKey = 'common.retry',
  buttonVariant = 'primary',
  buttonSize = 'small',
}: FeedErrorStateProps) {
  const {t} = useTranslation()
  return (
    <FeedMessage topInset={topInset} title={t(titleKey)} subtitle={t(subtitleKey)}>
      <Button
        text={t(retryKey)}
        variant={buttonVariant}
        size={buttonSize}
        fitContent={buttonVariant === 'secondary'}
        onPress={onRetry}
      />
    </FeedMessage>
  )
}

export function FeedEmptyState({topInset, subtitleKey}: {topInset: number; subtitleKey: TextKey}) {
  const {t} = useTranslation()
  return (
    <FeedMessage
      topInset={topInset}
      title={t('home.feedEmptyStateTitle')}
      subtitle={t(subtitleKey)}
    />
  )
}

type FeedMessageProps = {
  topInset?: number
  icon?: ReactNode
  title: string
  subtitle: string
  children?: ReactNode
}

/** In the middle of where the feed would be. */
export function FeedMessage({topInset = 0, icon, title, subtitle, children}: FeedMessageProps) {
  const styles = useStyles()
  return (
    <View style={[styles.place, {paddingTop: topInset}]}>
      {icon}
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      {children}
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
    backgroundColor: colors.background,
  },
  texts: {gap: spacing.xxs},
  title: {...typography.largePlus, textAlign: 'center', color: colors.primary},
  subtitle: {...typography.regular, textAlign: 'center', color: colors.tertiary},
}))
