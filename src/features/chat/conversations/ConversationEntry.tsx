import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ChatConversation} from '@/data/repositories/records/chat'
import {formatTimeAgoShort} from '@/data/repositories/timeAgo'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ChatAvatar} from './ChatAvatar'
import {conversationTitle} from './names'

type ConversationEntryProps = {
  conversation: ChatConversation
  myUserId: string | null
  /** When that happened which the entry is about. */
  time: string
  isUnread?: boolean
  onPress: () => void
  /** What there is to say, below the title. */
  children: ReactNode
}

export function ConversationEntry({
  conversation,
  myUserId,
  time,
  isUnread = false,
  onPress,
  children,
}: ConversationEntryProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <CustomPressable onPress={onPress} style={styles.entry}>
      <ChatAvatar conversation={conversation} myUserId={myUserId} />
      <View style={styles.lines}>
        <View style={styles.titleLine}>
          <Text numberOfLines={1} style={[styles.title, isUnread && styles.unreadTitle]}>
            {conversationTitle(conversation, myUserId, t)}
          </Text>
          <Text style={styles.time}>{formatTimeAgoShort(time)}</Text>
        </View>
        {children}
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  lines: {flex: 1, minWidth: 0, gap: spacing.xxs},
  titleLine: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  title: {...typography.regular, flex: 1, color: colors.primary},
  unreadTitle: typography.regularPlus,
  time: {...typography.caption, color: colors.tertiary},
}))
