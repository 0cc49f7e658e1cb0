import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {CheckIcon} from '@/ui/icons'
import {StepTitle} from './StepTitle'

export function SuccessStep({onDone}: {onDone: () => void}) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <View style={styles.step}>
      <View style={styles.mark}>
        <CheckIcon size={20} color={colors.inverted} />
      </View>
      <StepTitle text={t('report.success.title')} />
      <Text style={styles.description}>{t('report.success.description')}</Text>
      <Button fullWidth text={t('common.done')} onPress={onDone} />
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  step: {alignItems: 'center', paddingTop: spacing.sm, paddingHorizontal: spacing.lg},
  mark: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: spacing.xs,
    borderRadius: borderRadius.full,
    backgroundColor: colors.primary,
  },
  description: {
    ...typography.large,
    marginBottom: spacing.xl,
    textAlign: 'center',
    color: colors.tertiary,
  },
}))
