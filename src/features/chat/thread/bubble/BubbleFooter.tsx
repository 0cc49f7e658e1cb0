import {useTranslation} from 'react-i18next'
import {Pressable, Text, View} from 'react-native'
import type {ChatReaction} from '@/data/repositories/records/chat'
import {chosen} from '@/platform/accessibility'
import {createStyles} from '@/platform/theme'
import type {MessageBubbleProps} from './MessageBubbleProps'

export function BubbleFooter({message, mine, myUserId, onReactionPress}: MessageBubbleProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {reactions, editedAt} = message
  return (
    <View style={[styles.footer, mine && styles.ownFooter]}>
      {reactions.map(reaction => (
        <ReactionChip
          key={reaction.emoji}
          reaction={reaction}
          isSelected={myUserId !== undefined && reaction.userIds.includes(myUserId)}
          onPress={() => onReactionPress(message, reaction.emoji)}
        />
      ))}
      {editedAt && <Text style={styles.edited}>{t('chat.edited')}</Text>}
    </View>
  )
}

type ReactionChipProps = {reaction: ChatReaction; isSelected: boolean; onPress: () => void}

function ReactionChip({reaction, isSelected, onPress}: ReactionChipProps) {
  const styles = useStyles()
  const {emoji, count} = reaction
  return (
    <Pressable
      role="button"
      {...chosen(isSelected)}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selectedChip]}
    >
      <Text style={styles.emoji}>{emoji}</Text>
      {count > 1 && <Text style={styles.count}>{count}</Text>}
    </Pressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.xxs,
    marginTop: spacing.xxs,
  },
  ownFooter: {justifyContent: 'flex-end'},
  chip: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xs,
    borderWidth: 1,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.full,
  },
  selectedChip: {borderColor: colors.primary},
  // Some phones draw a few of them as letters.
  emoji: {fontSize: 13, color: colors.primary},
  count: {...typography.caption, fontVariant: ['tabular-nums'], color: colors.secondary},
  edited: {...typography.caption, color: colors.tertiary},
}))
