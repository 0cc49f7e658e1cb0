import {memo} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {ErrorIcon} from '@/ui/icons'
import {BubbleContent} from './BubbleContent'
import {BubbleFooter} from './BubbleFooter'
import type {MessageBubbleProps} from './MessageBubbleProps'
import {speakerOf} from './speakerOf'

export const BUBBLE_AVATAR_SIZE = 32

/** One message. The functions should stay the same, or every step of a scroll draws all anew. */
export const MessageBubble = memo(function MessageBubble(bubble: MessageBubbleProps) {
  const styles = useStyles()
  const {message, mine, showSenderName, lastInRun, highlighted = false} = bubble
  const highlight = highlighted && styles.highlighted

  if (message.deletedAt) {
    return (
      <View style={[styles.retracted, highlight]}>
        <Text style={styles.caption}>{bubble.retractedLabel}</Text>
      </View>
    )
  }

  const hasFooter = message.reactions.length > 0 || message.editedAt !== null
  const senderName = showSenderName && (message.sender?.name || message.sender?.username)
  return (
    <View style={[styles.row, lastInRun && styles.lastInRun, mine && styles.ownRow, highlight]}>
      {!mine && <AvatarSlot {...bubble} />}
      {message.status === 'failed' && <ErrorMark {...bubble} />}
      <View style={[styles.column, mine && styles.ownColumn]}>
        {senderName ? (
          // Phones read it with each message.
          <Text importantForAccessibility="no" style={[styles.caption, styles.name]}>
            {senderName}
          </Text>
        ) : null}
        <BubbleContent {...bubble} />
        {hasFooter && <BubbleFooter {...bubble} />}
      </View>
      {mine && <AvatarSlot {...bubble} />}
    </View>
  )
})

function AvatarSlot(bubble: MessageBubbleProps) {
  const styles = useStyles()
  const {message, mine, showAvatar, avatar, avatarSeed} = bubble
  return (
    <View style={mine ? styles.ownAvatarSlot : styles.avatarSlot}>
      {showAvatar && (
        <Pressable
          role="button"
          accessibilityLabel={speakerOf(bubble)}
          onPress={() => bubble.onAvatarPress(message.senderId)}
        >
          <Avatar size="smallPlus" source={avatar} seed={avatarSeed} />
        </Pressable>
      )}
    </View>
  )
}

function ErrorMark({message, onFailedPress}: MessageBubbleProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <Pressable
      role="button"
      accessibilityLabel={t('chat.sendFailed')}
      hitSlop={8}
      style={styles.errorMark}
      onPress={() => onFailedPress(message)}
    >
      <ErrorIcon size={20} color={colors.alert} />
    </Pressable>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginTop: 2,
    paddingHorizontal: spacing.md,
  },
  ownRow: {justifyContent: 'flex-end'},
  lastInRun: {marginBottom: spacing.xs},
  highlighted: {backgroundColor: colors.elevated},
  column: {flexShrink: 1, maxWidth: '70%', alignItems: 'flex-start'},
  ownColumn: {alignItems: 'flex-end'},
  avatarSlot: {width: BUBBLE_AVATAR_SIZE, marginRight: spacing.xs},
  ownAvatarSlot: {width: BUBBLE_AVATAR_SIZE, marginLeft: spacing.xs},
  errorMark: {alignSelf: 'center', marginRight: spacing.xs},
  retracted: {
    alignItems: 'center',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  caption: {...typography.caption, color: colors.tertiary},
  name: {marginBottom: spacing.xxs, marginLeft: spacing.sm},
}))
