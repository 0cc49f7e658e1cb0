import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {chosen} from '@/platform/accessibility'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {type CropRatio, RATIO_VALUES} from './cropRatios'

const RATIOS = ['original', ...Object.keys(RATIO_VALUES)] as CropRatio[]

type RatioChipsProps = {selected: CropRatio; onSelect: (ratio: CropRatio) => void}

export function RatioChips({selected, onSelect}: RatioChipsProps) {
  const {t} = useTranslation()
  const styles = useStyles()

  return (
    <View style={styles.chips}>
      {RATIOS.map(ratio => (
        <CustomPressable
          key={ratio}
          {...chosen(ratio === selected)}
          onPress={() => onSelect(ratio)}
          style={[styles.chip, ratio === selected && styles.selectedChip]}
        >
          <Text style={[styles.label, ratio === selected && styles.selectedLabel]}>
            {ratio === 'original' ? t('publish.edit.original') : ratio}
          </Text>
        </CustomPressable>
      ))}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
  },
  chip: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    borderRadius: borderRadius.full,
    backgroundColor: colors.elevated,
  },
  selectedChip: {backgroundColor: colors.primary},
  label: {...typography.regularPlus, color: colors.primary},
  selectedLabel: {color: colors.inverted},
}))
