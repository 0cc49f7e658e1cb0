import type {ReactNode} from 'react'
import {type StyleProp, Text, View, type ViewStyle} from 'react-native'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'

type CardFrameProps = {
  width: number
  name: string
  note: string
  /** Before the note. */
  mark?: ReactNode
  /** What fills the square. */
  children: ReactNode
  squareStyle?: StyleProp<ViewStyle>
  onPress: () => void
  onLongPress?: () => void
}

/** A square with two lines below. */
export function CardFrame({
  width,
  name,
  note,
  mark,
  children,
  squareStyle,
  onPress,
  onLongPress,
}: CardFrameProps) {
  const styles = useStyles()
  return (
    <CustomPressable
      accessibilityLabel={name}
      haptics={false}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[styles.card, {width}]}
    >
      <View style={[styles.square, {height: width}, squareStyle]}>{children}</View>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit={name.length <= LONGEST_WHOLE_NAME}
        style={styles.name}
      >
        {name}
      </Text>
      <View style={styles.footer}>
        {mark}
        <Text numberOfLines={1} style={styles.note}>
          {note}
        </Text>
      </View>
    </CustomPressable>
  )
}

/** Others would shrink until nobody can read them, and are cut instead. */
const LONGEST_WHOLE_NAME = 36

/** Grids ask before they draw. */
export function cardHeight(width: number, fontScale: number): number {
  return width + TOP + TEXT_HEIGHT * fontScale + BOTTOM
}

const TOP = 8
/** Of both lines. */
const TEXT_HEIGHT = 32
const BOTTOM = 8

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  card: {paddingBottom: BOTTOM},
  square: {
    overflow: 'hidden',
    borderRadius: borderRadius.element,
    backgroundColor: colors.elevated,
  },
  name: {
    ...typography.regularPlus,
    marginTop: TOP,
    marginHorizontal: spacing.xs,
    color: colors.primary,
  },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    marginHorizontal: spacing.xs,
  },
  note: {...typography.caption, flexShrink: 1, color: colors.tertiary},
}))
