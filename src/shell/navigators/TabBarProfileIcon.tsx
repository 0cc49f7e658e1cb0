import {useMemo, useState} from 'react'
import {View} from 'react-native'
import {useQuery} from 'urql'
import {GetUserProfileDocument} from '@/data/operations/profiles'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {createStyles} from '@/platform/theme'
import {useRunOnReconnect} from '@/platform/useRunOnReconnect'
import {Avatar} from '@/ui/avatars'

/** The own avatar, in a ring that lights up while the tab shows. */
export function TabBarProfileIcon({color, focused}: {color: string; focused: boolean}) {
  const styles = useStyles()
  const userId = useCurrentUser()?.id ?? ''
  const {avatarUrl, version} = useOwnAvatar(userId)

  return (
    <View style={[styles.ring, focused && {borderColor: color}]}>
      <Avatar
        key={`${avatarUrl} ${version}`}
        size="extraSmall"
        source={avatarUrl ? imageFromUrl(avatarUrl) : null}
        seed={userId}
      />
    </View>
  )
}

/** Follows every change of the profile; the version grows when the picture is to be loaded anew. */
function useOwnAvatar(userId: string) {
  const [version, setVersion] = useState(0)
  const variables = useMemo(() => ({userId, currentUserId: userId || undefined}), [userId])
  const [{data}, askAgain] = useQuery({
    query: GetUserProfileDocument.node,
    variables,
    requestPolicy: 'cache-and-network',
    pause: !userId,
  })

  // What failed to load while the phone was offline would otherwise stay blank.
  useRunOnReconnect(() => {
    setVersion(count => count + 1)
    askAgain({requestPolicy: 'network-only'})
  }, userId !== '')

  return {avatarUrl: data?.user?.avatarUrl?.trim() ?? '', version}
}

const useStyles = createStyles(theme => ({
  ring: {
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: theme.borderRadius.full,
    padding: 2,
  },
}))
