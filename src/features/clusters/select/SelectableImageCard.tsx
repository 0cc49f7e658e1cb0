import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import type {SearchElementItem} from '@/data/repositories/records/search'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {GatedElementImage, useTileLabel} from '@/ui/elements'
import {CheckIcon} from '@/ui/icons'

type SelectableImageCardProps = {
  element: SearchElementItem
  selected: boolean
  onSelect: (element: SearchElementItem) => void
}

export const SelectableImageCard = memo(function SelectableImageCard({
  element,
  selected,
  onSelect,
}: SelectableImageCardProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  const label = useTileLabel(element)
  return (
    <CustomPressable
      role="checkbox"
      aria-checked={selected}
      accessibilityLabel={label}
      onPress={() => onSelect(element)}
      style={styles.card}
    >
      <GatedElementImage element={element} style={styles.picture} />
      {selected && (
        <View style={styles.selection}>
          <View style={styles.mark}>
            <CheckIcon size={16} color={colors.inverted} />
          </View>
        </View>
      )}
    </CustomPressable>
  )
})

const useStyles = createStyles(({borderRadius, colors, spacing}) => ({
  card: {width: '100%', height: '100%'},
  picture: {
    flex: 1,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.element,
    backgroundColor: colors.elevated,
  },
  selection: {
    position: 'absolute',
    inset: 0,
    alignItems: 'flex-end',
    padding: spacing.xs,
    borderWidth: 2,
    borderColor: colors.primary,
    borderRadius: borderRadius.element,
    pointerEvents: 'none',
  },
  mark: {padding: spacing.xxs, borderRadius: borderRadius.full, backgroundColor: colors.primary},
}))
