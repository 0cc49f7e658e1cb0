import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ChatConversation} from '@/data/repositories/records/chat'
import {createStyles, useTheme} from '@/platform/theme'
import {ErrorIcon} from '@/ui/icons'
import {useLargeText} from '@/ui/layout'
import {ConversationEntry} from './ConversationEntry'
import {CountBadge} from './CountBadge'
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
  const {colors} = useTheme()
  const isLarge = useLargeText()
  const {id, unreadCount, lastMessage, lastActivityAt, mentionedMe} = conversation
  // The mark of a mention alone may fill two lines.
  const largeLines = mentionedMe ? 3 : 2
  const isUnread = unreadCount > 0
  const isTyping = typingName !== null
  const typing = typingName ? t('chat.typingNamed', {name: typingName}) : t('chat.typing')

  return (
    <ConversationEntry
      conversation={conversation}
      myUserId={myUserId}
      time={lastActivityAt}
      isUnread={isUnread}
      onPress={() => onPress(id)}
    >
      <View style={styles.line}>
        <Text
          numberOfLines={isLarge ? largeLines : 1}
          style={[styles.preview, (isUnread || isTyping) && styles.strongPreview]}
        >
          {mentionedMe && !isTyping ? (
            <Text style={styles.mention}>{t('chat.mentionedYou')} </Text>
          ) : null}
          {isTyping ? typing : previewOf(conversation, myUserId, t)}
        </Text>
        {isUnread ? <CountBadge count={unreadCount} /> : null}
        {lastMessage?.status === 'failed' ? (
          <View role="img" accessibilityLabel={t('chat.sendFailed')}>
            <ErrorIcon size={20} color={colors.alert} />
          </View>
        ) : null}
      </View>
    </ConversationEntry>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  line: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  preview: {...typography.regular, flex: 1, color: colors.tertiary},
  strongPreview: {color: colors.secondary},
  mention: {color: colors.alert},
}))
