import {View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Skeleton} from '@/ui/chrome'

export function ActivitySkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.rows}>
      {[0, 1, 2].map(row => (
        <View key={row} style={styles.row}>
          <Skeleton variant="circular" width={40} height={40} />
          <View style={styles.bars}>
            <Skeleton width="60%" height={16} borderRadius={4} />
            <Skeleton width="45%" height={12} borderRadius={4} />
          </View>
        </View>
      ))}
    </View>
  )
}

const useStyles = createStyles(({spacing}) => ({
  rows: {gap: 20, padding: spacing.md},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.sm},
  bars: {flex: 1, gap: spacing.xs},
}))
