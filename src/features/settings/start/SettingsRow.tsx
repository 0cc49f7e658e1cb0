import {Children, type ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable, LogoSpinner} from '@/ui/buttons'
import {ChevronRightIcon} from '@/ui/icons'
import {useLargeText} from '@/ui/layout'

type SettingsRowProps = {
  icon: ReactNode
  title: string
  status?: string
  statusVariant?: 'muted' | 'alert'
  /** What the row does is under way. */
  busy?: boolean
  onPress: () => void
}

export function SettingsRow({
  icon,
  title,
  status,
  statusVariant = 'muted',
  busy = false,
  onPress,
}: SettingsRowProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  const isStacked = useLargeText()
  return (
    <CustomPressable
      accessibilityLabel={status ? `${title}, ${status}` : title}
      busy={busy}
      onPress={onPress}
      style={styles.row}
    >
      {icon}
      <View style={[styles.texts, isStacked && styles.stacked]}>
        <Text {...(isOneWord(title) && SHRINKING)} style={styles.title}>
          {title}
        </Text>
        {status ? (
          <Text
            style={[
              styles.status,
              isOneWord(status) && styles.whole,
              statusVariant === 'alert' && styles.alert,
            ]}
          >
            {status}
          </Text>
        ) : null}
      </View>
      <View style={styles.chevron}>
        {busy ? (
          <LogoSpinner tintColor={colors.tertiary} />
        ) : (
          <ChevronRightIcon size={24} color={colors.tertiary} />
        )}
      </View>
    </CustomPressable>
  )
}

const isOneWord = (text: string) => !text.includes(' ')

/** Rather than break anywhere. */
const SHRINKING = {numberOfLines: 1, adjustsFontSizeToFit: true}

/** A card of rows, with a hairline between each two. */
export function SettingsGroup({title, children}: {title?: string; children: ReactNode}) {
  const styles = useStyles()
  return (
    <View>
      {title ? (
        <Text role="heading" style={styles.heading}>
          {title}
        </Text>
      ) : null}
      <View style={styles.group}>
        {Children.map(children, (row, index) => (
          <View style={index > 0 && styles.divided}>{row}</View>
        ))}
      </View>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  heading: {...typography.regular, marginBottom: spacing.xs, color: colors.tertiary},
  group: {
    borderRadius: borderRadius.lg,
    overflow: 'hidden',
    backgroundColor: colors.sheetBackground,
  },
  divided: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.surfaceBorder},
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  texts: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
  },
  stacked: {flexDirection: 'column', alignItems: 'stretch', gap: 0},
  title: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
  status: {...typography.regular, flexShrink: 1, color: colors.tertiary},
  whole: {flexShrink: 0},
  alert: {...typography.regularPlus, color: colors.alert},
  chevron: {opacity: 0.7},
}))
