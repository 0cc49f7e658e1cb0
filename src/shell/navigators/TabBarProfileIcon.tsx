import {View} from 'react-native'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useOwnAvatar} from '@/data/repositories/session/useOwnAvatar'
import {createStyles} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'

/** The own avatar, in a ring that lights up while the tab shows. */
export function TabBarProfileIcon({color, focused}: {color: string; focused: boolean}) {
  const styles = useStyles()
  const userId = useCurrentUser()?.id ?? ''
  const {avatar, version} = useOwnAvatar()

  return (
    <View style={[styles.ring, focused && {borderColor: color}]}>
      <Avatar key={version} size="extraSmall" source={avatar} seed={userId} />
    </View>
  )
}

const useStyles = createStyles(theme => ({
  ring: {
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: theme.borderRadius.full,
    padding: 2,
  },
}))
