import {useTranslation} from 'react-i18next'
import {Pressable, ScrollView, Text, View} from 'react-native'
import type {FollowSuggestion} from '@/data/repositories/records/activity'
import {createStyles} from '@/platform/theme'
import {Skeleton} from '@/ui/chrome'
import {useGoingOn} from '@/ui/top-layer'
import {SUGGESTION_CARD_WIDTH, SuggestionCard} from './SuggestionCard'
import {useSuggestions} from './useSuggestions'

type ChatSuggestedUsersProps = {
  /** Another key asks for new suggestions. */
  refreshKey: number
  onOpenUser: (userId: string) => void
  onSeeAll: () => void
}

export function ChatSuggestedUsers({refreshKey, onOpenUser, onSeeAll}: ChatSuggestedUsersProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {suggestions, isFollowed, toggleFollow, dismiss} = useSuggestions(refreshKey)
  const {refOf, goOnAfter} = useGoingOn()
  if (suggestions?.length === 0) return null

  function remove(suggestion: FollowSuggestion) {
    goOnAfter(suggestion.userId)
    void dismiss(suggestion)
  }

  return (
    <View style={styles.section}>
      <View style={styles.headingRow}>
        <Text role="heading" style={styles.heading}>
          {t('chat.discoverPeople')}
        </Text>
        {suggestions ? (
          <Pressable role="button" hitSlop={10} onPress={onSeeAll}>
            <Text style={styles.link}>{t('chat.discoverSeeAll')}</Text>
          </Pressable>
        ) : null}
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {suggestions
          ? suggestions.map(suggestion => (
              <SuggestionCard
                key={suggestion.userId}
                suggestion={suggestion}
                isFollowed={isFollowed(suggestion)}
                onOpen={() => onOpenUser(suggestion.userId)}
                onToggleFollow={() => void toggleFollow(suggestion)}
                dismissButton={refOf(suggestion.userId)}
                onDismiss={() => remove(suggestion)}
              />
            ))
          : [0, 1, 2].map(card => <CardSkeleton key={card} />)}
      </ScrollView>
    </View>
  )
}

function CardSkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.skeleton}>
      <Skeleton variant="circular" width={56} height={56} />
      <Skeleton width={88} height={14} />
      <Skeleton width={108} height={12} />
      <Skeleton height={32} borderRadius={16} />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  section: {gap: spacing.sm, paddingVertical: spacing.md},
  headingRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  heading: {...typography.largePlus, color: colors.primary},
  link: {...typography.regular, color: colors.tertiary},
  cards: {gap: spacing.xs, paddingHorizontal: spacing.md},
  skeleton: {
    width: SUGGESTION_CARD_WIDTH,
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.sm,
  },
}))
