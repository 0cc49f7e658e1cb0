import type {ComponentType} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {chosen} from '@/platform/accessibility'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {CheckIcon, type IconProps} from '@/ui/icons'
import type {useActAfterClose} from './useActAfterClose'

const ICON_SIZE = 24

export type SheetMenuItem = {
  key: string
  label: string
  Icon?: ComponentType<IconProps>
  /** Given where one of the rows holds true now; that one bears a check mark. */
  isChosen?: boolean
  /** Red. */
  destructive?: boolean
  /** Another sheet follows, or a question, as it does before most of what is destructive. */
  opensSheet?: boolean
  disabled?: boolean
  onPress: () => void
}

type SheetMenuProps = {
  groups: readonly (readonly SheetMenuItem[])[]
  /** Of the sheet around it, which then goes before anything is done. */
  closeAndThen?: ReturnType<typeof useActAfterClose>
}

export function SheetMenu({groups, closeAndThen}: SheetMenuProps) {
  const styles = useStyles()
  function press({onPress, destructive, opensSheet = destructive}: SheetMenuItem) {
    if (closeAndThen) closeAndThen(onPress, opensSheet)
    else onPress()
  }
  const filledGroups = groups.filter(group => group.length > 0)

  return (
    <View style={styles.groups}>
      {filledGroups.map((group, index) => (
        // Keys are unique only within their group.
        <View key={`${index} ${group[0]?.key}`} style={styles.card}>
          {group.map((item, row) => (
            <View key={item.key}>
              {row > 0 ? <View style={styles.divider} /> : null}
              <SheetMenuRow item={item} onPress={() => press(item)} />
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

function SheetMenuRow({item, onPress}: {item: SheetMenuItem; onPress: () => void}) {
  const styles = useStyles()
  const {colors} = useTheme()
  const {Icon} = item

  return (
    <CustomPressable
      accessibilityLabel={item.label}
      {...(item.isChosen !== undefined && chosen(item.isChosen))}
      disabled={item.disabled}
      onPress={onPress}
      style={styles.row}
    >
      <Text
        style={[
          styles.label,
          item.destructive && styles.destructive,
          item.disabled && styles.disabled,
        ]}
      >
        {item.label}
      </Text>
      {item.isChosen ? (
        <CheckIcon size={18} color={colors.primary} />
      ) : Icon ? (
        <Icon size={ICON_SIZE} color={item.destructive ? colors.alert : colors.primary} />
      ) : null}
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  groups: {gap: spacing.sm},
  card: {
    marginHorizontal: spacing.sm,
    borderRadius: borderRadius.xl,
    overflow: 'hidden',
    backgroundColor: colors.sheetElevated,
  },
  divider: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: spacing.sm,
    backgroundColor: colors.surfaceBorder,
  },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  label: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
  destructive: {color: colors.alert},
  disabled: {opacity: 0.5},
}))
