import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ChevronRightIcon} from '@/ui/icons'
import {StepTitle} from './StepTitle'

const REASONS = ['caption', 'offensive', 'spam', 'violence', 'nudity'] as const
export type ReportReason = (typeof REASONS)[number]

export function ReasonList({onChoose}: {onChoose: (reason: ReportReason) => void}) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <View>
      <StepTitle text={t('report.title')} />
      {REASONS.map(reason => {
        const title = t(`report.reasons.${reason}.title`)
        return (
          <CustomPressable
            key={reason}
            accessibilityLabel={title}
            style={styles.row}
            onPress={() => onChoose(reason)}
          >
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.description}>{t(`report.reasons.${reason}.description`)}</Text>
            </View>
            <ChevronRightIcon size={16} color={colors.tertiary} />
          </CustomPressable>
        )
      })}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.lg,
  },
  texts: {flex: 1, gap: 2},
  title: {...typography.largePlus, color: colors.primary},
  description: {...typography.regular, color: colors.tertiary},
}))
