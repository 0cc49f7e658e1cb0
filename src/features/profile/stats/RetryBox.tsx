import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'

/** Stands in the place of numbers that could not be loaded. */
export function RetryBox({onRetry}: {onRetry: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.box}>
      <Text style={styles.text}>{t('errors.pleaseTryAgain')}</Text>
      <Button
        fitContent
        size="small"
        variant="secondary"
        text={t('common.retry')}
        onPress={onRetry}
      />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  box: {alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.xl},
  text: {...typography.regular, textAlign: 'center', color: colors.tertiary},
}))
