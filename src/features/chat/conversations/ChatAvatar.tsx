import {View} from 'react-native'
import {type ChatConversation, chatPeer} from '@/data/repositories/records/chat'
import {createStyles} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {otherMembers} from './names'

export const CHAT_AVATAR_SIZE = 40
const MEMBER_SIZE = 28
/** Cuts a gap into the picture behind. */
const RING = 2

type ChatAvatarProps = {
  conversation: ChatConversation
  myUserId: string | null | undefined
  /** What the avatar lies on, if that is not the page. */
  ground?: string
}

/** The other person, or two members of a group. */
export function ChatAvatar({conversation, myUserId, ground}: ChatAvatarProps) {
  const styles = useStyles()
  const [front = chatPeer(conversation, myUserId), back] =
    conversation.kind === 'group' ? otherMembers(conversation, myUserId) : []
  if (!back) return <Avatar source={front?.user?.avatar} seed={front?.userId} />

  return (
    <View style={styles.box}>
      <Avatar source={back.user?.avatar} seed={back.userId} style={[styles.member, styles.back]} />
      <View style={[styles.ring, ground !== undefined && {backgroundColor: ground}]}>
        <Avatar source={front?.user?.avatar} seed={front?.userId} style={styles.member} />
      </View>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  box: {width: CHAT_AVATAR_SIZE, height: CHAT_AVATAR_SIZE},
  member: {width: MEMBER_SIZE, height: MEMBER_SIZE},
  back: {position: 'absolute', top: 0, right: 0},
  ring: {
    position: 'absolute',
    bottom: -RING,
    left: -RING,
    padding: RING,
    borderRadius: borderRadius.full,
    backgroundColor: colors.background,
  },
}))
