import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Switch} from '@/ui/inputs'

type PrivacyRowProps = {
  isPrivate: boolean
  /** Within a private collection, nothing can be public. */
  isParentPrivate: boolean
  disabled?: boolean
  onChange: (isPrivate: boolean) => void
}

/** Whether others may see a collection. */
export function PrivacyRow({isPrivate, isParentPrivate, disabled, onChange}: PrivacyRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.label}>{t('cluster.makePrivate')}</Text>
        <Text style={styles.description}>
          {t(isParentPrivate ? 'cluster.privateParentDescription' : 'cluster.privateDescription')}
        </Text>
      </View>
      <Switch
        accessibilityLabel={t('cluster.makePrivate')}
        value={isPrivate}
        disabled={isParentPrivate || disabled}
        onValueChange={onChange}
        style={isParentPrivate && styles.locked}
      />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.md},
  texts: {flex: 1, gap: spacing.xxs},
  label: {...typography.regularPlus, color: colors.primary},
  description: {...typography.caption, color: colors.tertiary},
  locked: {opacity: 0.4},
}))
