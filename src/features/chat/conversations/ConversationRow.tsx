import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ChatConversation} from '@/data/repositories/records/chat'
import {formatTimeAgoShort} from '@/data/repositories/timeAgo'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {useLargeText} from '@/ui/layout'
import {ChatAvatar} from './ChatAvatar'
import {CountBadge} from './CountBadge'
import {conversationTitle} from './names'
import {previewOf} from './preview'

type ConversationRowProps = {
  conversation: ChatConversation
  myUserId: string | null
  /** Of whom is typing right now; empty for somebody who needs no name, null for nobody. */
  typingName: string | null
  onPress: (conversationId: string) => void
}

export function ConversationRow({
  conversation,
  myUserId,
  typingName,
  onPress,
}: ConversationRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const previewLines = useLargeText() ? 2 : 1
  const {id, unreadCount, lastActivityAt, mentionedMe} = conversation
  const isUnread = unreadCount > 0
  const isTyping = typingName !== null
  const typing = typingName ? t('chat.typingNamed', {name: typingName}) : t('chat.typing')

  return (
    <CustomPressable role="button" onPress={() => onPress(id)} style={styles.row}>
      <ChatAvatar conversation={conversation} myUserId={myUserId} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.title, isUnread && styles.unreadTitle]}>
            {conversationTitle(conversation, myUserId, t)}
          </Text>
          <Text style={styles.time}>{formatTimeAgoShort(lastActivityAt)}</Text>
        </View>
        <View style={styles.line}>
          <Text
            numberOfLines={previewLines}
            style={[styles.preview, (isUnread || isTyping) && styles.strongPreview]}
          >
            {mentionedMe && !isTyping ? (
              <Text style={styles.mention}>{t('chat.mentionedYou')} </Text>
            ) : null}
            {isTyping ? typing : previewOf(conversation, myUserId, t)}
          </Text>
          {isUnread ? <CountBadge count={unreadCount} /> : null}
        </View>
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  lines: {flex: 1, minWidth: 0, gap: spacing.xxs},
  line: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  title: {...typography.regular, flex: 1, color: colors.primary},
  unreadTitle: typography.regularPlus,
  time: {...typography.caption, color: colors.tertiary},
  preview: {...typography.regular, flex: 1, color: colors.tertiary},
  strongPreview: {color: colors.secondary},
  mention: {color: colors.alert},
}))
