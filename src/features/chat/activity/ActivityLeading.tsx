import {View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {Logo} from '@/ui/buttons'
import type {ActivityEntry} from './activityEntry'

/** Who did it: one person, two, or the app itself. */
export function ActivityLeading({entry}: {entry: ActivityEntry}) {
  const styles = useStyles()
  const {colors} = useTheme()
  const {userId, avatar} = entry

  if (entry.kind === 'system') {
    return (
      <View style={styles.box}>
        <View style={styles.logo}>
          <Logo width={16} height={18} color={colors.primary} />
        </View>
      </View>
    )
  }
  if (entry.kind === 'suggestion' || entry.secondaryAvatar === undefined) {
    return <Avatar source={avatar} seed={userId} />
  }
  return (
    <View style={styles.box}>
      <Avatar
        size="extraSmall"
        source={entry.secondaryAvatar}
        seed={entry.secondaryUserId}
        style={styles.behind}
      />
      <View style={styles.front}>
        <Avatar size="extraSmall" source={avatar} seed={userId} />
      </View>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  box: {width: 40, height: 40, alignItems: 'center', justifyContent: 'center'},
  logo: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.elevated,
  },
  behind: {position: 'absolute', right: 0, bottom: 0},
  front: {
    position: 'absolute',
    top: 0,
    left: 0,
    padding: 2,
    borderRadius: borderRadius.full,
    backgroundColor: colors.background,
  },
}))
