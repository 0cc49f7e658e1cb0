import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import type {ReportReason} from './ReasonList'
import {StepTitle} from './StepTitle'
import {TwoButtons} from './TwoButtons'

type ConfirmStepProps = {
  reason: ReportReason
  isSending: boolean
  onBack: () => void
  onSend: () => void
  onOpenContentFiltering: () => void
}

export function ConfirmStep({
  reason,
  isSending,
  onBack,
  onSend,
  onOpenContentFiltering,
}: ConfirmStepProps) {
  const {t} = useTranslation()
  const styles = useStyles()

  return (
    <View style={styles.step}>
      <StepTitle text={t(`report.confirm.${reason}.title`)} />
      {reason === 'nudity' ? (
        <Text style={styles.description}>
          {t('report.confirm.nudity.descriptionPrefix')}{' '}
          <Text role="link" style={styles.link} onPress={onOpenContentFiltering}>
            {t('report.confirm.nudity.descriptionLink')}
          </Text>
        </Text>
      ) : (
        <Text style={styles.description}>{t(`report.confirm.${reason}.description`)}</Text>
      )}
      <TwoButtons
        back={{
          text: t('common.cancel'),
          variant: 'secondary',
          disabled: isSending,
          onPress: onBack,
        }}
        next={{text: t('report.reportButton'), loading: isSending, onPress: onSend}}
      />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  step: {paddingHorizontal: spacing.lg},
  description: {
    ...typography.large,
    marginBottom: spacing.md,
    textAlign: 'center',
    color: colors.tertiary,
  },
  link: {textDecorationLine: 'underline', color: colors.primary},
}))
