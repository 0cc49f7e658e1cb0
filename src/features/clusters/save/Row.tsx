import type {ReactNode} from 'react'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable, LogoSpinner} from '@/ui/buttons'
import {PlusIcon} from '@/ui/icons'

export const ROW_INSET = 16
export const THUMBNAIL_SIZE = 40

type RowProps = {
  title: string
  subtitle: string
  thumbnail?: ReactNode
  /** How much further right than other rows it begins. */
  indent?: number
  busy?: boolean
  onPress: () => void
}

/** A place that takes elements. */
export function Row({title, subtitle, thumbnail, indent = 0, busy, onPress}: RowProps) {
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <CustomPressable
      accessibilityLabel={title}
      busy={busy}
      onPress={onPress}
      style={[styles.row, {paddingLeft: ROW_INSET + indent}]}
    >
      <View style={styles.thumbnail}>{thumbnail}</View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      <View style={styles.end}>
        <View style={styles.plus}>
          {busy ? (
            <LogoSpinner size={18} tintColor={colors.secondary} />
          ) : (
            <PlusIcon size={18} color={colors.secondary} />
          )}
        </View>
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.xs,
  },
  thumbnail: {
    width: THUMBNAIL_SIZE,
    height: THUMBNAIL_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: borderRadius.xxs,
    backgroundColor: colors.sheetElevated,
  },
  texts: {flex: 1, gap: 2, marginLeft: spacing.sm},
  title: {...typography.regularPlus, color: colors.primary},
  subtitle: {...typography.caption, color: colors.tertiary},
  end: {width: 72, alignItems: 'center'},
  plus: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.sheetElevated,
  },
}))
