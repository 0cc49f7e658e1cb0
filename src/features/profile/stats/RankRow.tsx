import type {ReactNode} from 'react'
import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {useLargeText} from '@/ui/layout'

type RankRowProps = {
  rank: number
  thumbnail: ReactNode
  title: ReactNode
  note: string
  onPress: () => void
}

/** One of the most successful. */
export function RankRow({rank, thumbnail, title, note, onPress}: RankRowProps) {
  const styles = useStyles()
  const noteLines = useLargeText() ? undefined : 2
  return (
    <CustomPressable onPress={onPress} style={styles.row}>
      <Text style={styles.rank}>{rank}</Text>
      <View style={styles.thumbnail}>{thumbnail}</View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={noteLines} style={styles.note}>
          {note}
        </Text>
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.sm},
  rank: {...typography.regularPlus, minWidth: 20, textAlign: 'center', color: colors.tertiary},
  thumbnail: {
    width: 56,
    height: 56,
    borderRadius: borderRadius.xs,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  texts: {flex: 1, minWidth: 0, gap: spacing.xxs},
  title: {...typography.largePlus, color: colors.primary},
  note: {...typography.caption, color: colors.tertiary},
}))
