import {useTranslation} from 'react-i18next'
import {Pressable, Text} from 'react-native'
import type {ChatReplyRef} from '@/data/repositories/records/chat'
import {createStyles} from '@/platform/theme'
import type {MessageBubbleProps} from './MessageBubbleProps'

type MessageQuoteProps = Pick<MessageBubbleProps, 'mine' | 'nameOf' | 'onReplyPress'> & {
  quote: ChatReplyRef
  onLongPress: () => void
}

/** What a message answers; a tap leads there. */
export function MessageQuote({quote, mine, nameOf, onReplyPress, onLongPress}: MessageQuoteProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {id, senderId, excerpt, isImage, deleted} = quote
  const picture = isImage ? t('chat.photo') : excerpt

  return (
    <Pressable
      role="button"
      onPress={() => onReplyPress(id)}
      onLongPress={onLongPress}
      style={[styles.quote, mine && styles.ownQuote]}
    >
      <Text numberOfLines={1} style={[styles.text, styles.name, mine && styles.ownText]}>
        {nameOf(senderId)}
      </Text>
      <Text numberOfLines={2} style={[styles.text, mine && styles.ownText]}>
        {deleted ? t('chat.quoteRetracted') : picture}
      </Text>
    </Pressable>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  quote: {
    marginVertical: spacing.xxs,
    paddingLeft: spacing.xs,
    borderLeftWidth: 2,
    borderLeftColor: colors.tertiary,
  },
  ownQuote: {borderLeftColor: colors.inverted},
  text: {...typography.caption, color: colors.secondary},
  name: {fontWeight: '600'},
  ownText: {color: colors.inverted, opacity: 0.7},
}))
