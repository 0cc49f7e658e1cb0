import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import type {EditableSocialLinks} from '@/data/repositories/records/account'
import type {TextKey} from '@/i18n/texts'
import {createStyles, useTheme} from '@/platform/theme'
import {FittingInput} from '@/ui/inputs'
import {SOCIAL_NETWORKS} from '@/ui/people'
import {FieldError} from '../form/FieldError'

type SocialFieldsProps = {
  links: EditableSocialLinks
  onChange: (links: EditableSocialLinks) => void
  errorKey?: TextKey
}

export function SocialFields({links, onChange, errorKey}: SocialFieldsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()

  return (
    <View>
      <View style={styles.labelRow}>
        <Text style={styles.label}>{t('settings.socials')}</Text>
        <Text style={styles.label}>{t('settings.addSocials')}</Text>
      </View>
      <View style={styles.card}>
        {SOCIAL_FIELDS.map(({network, Icon, nameKey}, index) => (
          <View key={network} style={[styles.row, index > 0 && styles.divided]}>
            <Icon size={18} color={colors.primary} />
            <FittingInput
              value={links[network]}
              onChangeText={handle => onChange({...links, [network]: handle})}
              placeholder={t(nameKey)}
              accessibilityLabel={t(nameKey)}
              autoCapitalize="none"
              autoCorrect={false}
              style={styles.input}
            />
          </View>
        ))}
      </View>
      {errorKey ? <FieldError text={t(errorKey)} /> : null}
    </View>
  )
}

const SOCIAL_FIELDS = [
  {network: 'tikTok', ...SOCIAL_NETWORKS.tiktok},
  {network: 'wechat', ...SOCIAL_NETWORKS.wechat},
  {network: 'dovi', ...SOCIAL_NETWORKS.dovi},
  {network: 'qq', ...SOCIAL_NETWORKS.qq},
  {network: 'telegram', ...SOCIAL_NETWORKS.telegram},
  {network: 'instagram', ...SOCIAL_NETWORKS.instagram},
  {network: 'twitter', ...SOCIAL_NETWORKS.twitter},
  {network: 'facebook', ...SOCIAL_NETWORKS.facebook},
  {network: 'spotify', ...SOCIAL_NETWORKS.spotify},
] as const

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  labelRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: spacing.xs,
    marginBottom: spacing.xs,
  },
  label: {...typography.regular, color: colors.tertiary},
  card: {
    borderRadius: borderRadius.md,
    overflow: 'hidden',
    backgroundColor: colors.sheetBackground,
  },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  divided: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.surfaceBorder},
  input: {
    ...typography.large,
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    color: colors.primary,
  },
}))
