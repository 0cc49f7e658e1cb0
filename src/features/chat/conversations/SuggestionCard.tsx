import type {Ref} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, type PressableInstance, Text, useWindowDimensions, View} from 'react-native'
import type {FollowSuggestion} from '@/data/repositories/records/activity'
import {createStyles, SheetSurface, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'
import {CloseIcon, VerifiedBadgeIcon} from '@/ui/icons'
import {FollowButton} from '@/ui/people'

export const SUGGESTION_CARD_WIDTH = 148
/** With large text, so that a card still fits on any phone. */
const MAX_GROWTH = 1.8

type SuggestionCardProps = {
  suggestion: FollowSuggestion
  isFollowed: boolean
  onOpen: () => void
  onToggleFollow: () => void
  dismissButton: Ref<PressableInstance>
  onDismiss: () => void
}

export function SuggestionCard({
  suggestion: {userId, username, fullName, avatar, isVerified, description},
  isFollowed,
  onOpen,
  onToggleFollow,
  dismissButton,
  onDismiss,
}: SuggestionCardProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const {fontScale} = useWindowDimensions()
  const name = fullName || username
  const reason = t(description.key, description.params ?? {})

  return (
    <View style={[styles.card, {width: SUGGESTION_CARD_WIDTH * Math.min(fontScale, MAX_GROWTH)}]}>
      <CustomPressable
        accessibilityLabel={`${name}, ${reason}`}
        onPress={onOpen}
        style={styles.person}
      >
        <Avatar size="medium" source={avatar} seed={userId} />
        <View style={styles.nameRow}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {isVerified ? <VerifiedBadgeIcon size={14} color={colors.tertiary} /> : null}
        </View>
        <Text numberOfLines={2} style={styles.reason}>
          {reason}
        </Text>
      </CustomPressable>
      {/* In the dark, the card is as light as a sheet. */}
      <SheetSurface value>
        <FollowButton fullWidth name={name} isFollowed={isFollowed} onPress={onToggleFollow} />
      </SheetSurface>
      <Pressable
        ref={dismissButton}
        role="button"
        accessibilityLabel={t('chat.dismissSuggestion')}
        hitSlop={10}
        onPress={onDismiss}
        style={styles.dismiss}
      >
        <CloseIcon size={16} color={colors.tertiary} />
      </Pressable>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, isDark, spacing, typography}) => ({
  card: {
    justifyContent: 'space-between',
    gap: spacing.xs,
    padding: spacing.sm,
    borderWidth: 1,
    borderRadius: borderRadius.md,
    borderColor: colors.surfaceBorder,
    backgroundColor: isDark ? colors.elevated : colors.background,
  },
  person: {alignItems: 'center', gap: spacing.xxs},
  nameRow: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, maxWidth: '100%'},
  name: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
  reason: {
    ...typography.caption,
    minHeight: 28,
    textAlign: 'center',
    color: colors.tertiary,
  },
  dismiss: {position: 'absolute', top: spacing.xs, right: spacing.xs},
}))
