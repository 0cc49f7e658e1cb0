import {View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {AVATAR_STACK_HEIGHT} from '@/ui/avatars'
import {Skeleton} from '@/ui/chrome'
import {HEADER_HORIZONTAL_INSET} from '@/ui/layout'

/** Stands where `ProfileInfo` will be. */
export function ProfileInfoSkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.info}>
      <View style={styles.names}>
        <Skeleton variant="circular" width={80} height={80} />
        <View style={styles.nameColumn}>
          <Skeleton width={150} height={26} />
          <Skeleton width={90} height={20} />
        </View>
      </View>
      <View style={styles.stats}>
        <Skeleton width={100} height={14} />
      </View>
      <View style={styles.actions}>
        <View style={styles.wide}>
          <Skeleton height={40} borderRadius={20} />
        </View>
        <Skeleton variant="circular" width={40} height={40} />
        <Skeleton variant="circular" width={40} height={40} />
      </View>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  info: {
    gap: spacing.sm,
    paddingTop: spacing.xs,
    paddingBottom: spacing.sm,
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
    backgroundColor: colors.background,
    pointerEvents: 'none',
  },
  names: {flexDirection: 'row', alignItems: 'center', gap: spacing.md},
  nameColumn: {gap: spacing.xs},
  stats: {height: AVATAR_STACK_HEIGHT, justifyContent: 'center'},
  actions: {flexDirection: 'row', gap: spacing.xs},
  wide: {flex: 1},
}))
