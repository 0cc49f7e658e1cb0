import {useTranslation} from 'react-i18next'
import {Text} from 'react-native'
import type {ChatConversation} from '@/data/repositories/records/chat'
import {createStyles} from '@/platform/theme'
import {useChatStore} from '../store/chatStore'
import {typingUserIds} from '../store/typing'
import {BUBBLE_AVATAR_SIZE} from './bubble/MessageBubble'

/** Who is about to say something. */
export function TypingLine({conversation}: {conversation: ChatConversation | undefined}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const typing = useChatStore(chat => chat.typing)
  const [firstId] = conversation ? typingUserIds({typing}, conversation.id) : []
  if (!conversation || !firstId) return null

  const user = conversation.participants.find(({userId}) => userId === firstId)?.user
  const name = user?.name || user?.username || ''
  return (
    <Text accessibilityLiveRegion="polite" style={styles.line}>
      {conversation.kind === 'group' ? t('chat.typingNamed', {name}) : t('chat.typing')}
    </Text>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  line: {
    ...typography.caption,
    paddingVertical: spacing.xxs,
    // Where the others' bubbles begin.
    paddingLeft: spacing.md + BUBBLE_AVATAR_SIZE + spacing.xs,
    paddingRight: spacing.md,
    color: colors.tertiary,
  },
}))
