import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {MultilineInput} from '@/ui/inputs'
import {StepTitle} from './StepTitle'
import {TwoButtons} from './TwoButtons'

type CaptionStepProps = {
  text: string
  onChangeText: (text: string) => void
  onBack: () => void
  onDone: () => void
}

export function CaptionStep({text, onChangeText, onBack, onDone}: CaptionStepProps) {
  const {t} = useTranslation()
  const styles = useStyles()

  return (
    <View style={styles.step}>
      <StepTitle text={t('report.captionTitle')} />
      <MultilineInput
        autoFocus
        accessibilityLabel={t('report.captionTitle')}
        placeholder={t('report.captionPlaceholder')}
        value={text}
        onChangeText={onChangeText}
        style={styles.input}
      />
      <TwoButtons
        back={{text: t('common.cancel'), variant: 'outline', onPress: onBack}}
        next={{text: t('report.reportButton'), disabled: text.trim() === '', onPress: onDone}}
      />
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  step: {paddingHorizontal: spacing.lg},
  input: {
    ...typography.large,
    minHeight: 132,
    maxHeight: 220,
    padding: spacing.md,
    borderRadius: borderRadius.md,
    textAlignVertical: 'top',
    backgroundColor: colors.sheetElevated,
    color: colors.primary,
  },
}))
