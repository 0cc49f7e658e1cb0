import {useMemo} from 'react'
import {useTranslation} from 'react-i18next'
import {Text} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ActivityItem, FollowSuggestion} from '@/data/repositories/records/activity'
import {useWithoutBlocked} from '@/data/repositories/useWithoutBlocked'
import type {TextKey} from '@/i18n/texts'
import {createStyles, useTheme} from '@/platform/theme'
import {EmptyText} from '@/ui/chrome'
import {getBarReservedSpace} from '@/ui/layout'
import {ReanimatedFlashList} from '@/ui/lists'
import {CustomRefreshControl} from '@/ui/refresh'
import type {ActivityEntry} from './activityEntry'
import {ActivityRow} from './ActivityRow'
import {type AgeBand, groupActivities} from './ageBands'

type ActivityListProps = {
  items: readonly ActivityItem[]
  /** Null while they are on their way. */
  suggestions?: readonly FollowSuggestion[] | null
  /** At the end, each page of older activities would push them further away. */
  areSuggestionsFirst?: boolean
  /** By their age, with a heading each. */
  isGrouped?: boolean
  isFollowed: (entry: ActivityEntry) => boolean
  onRefresh: () => Promise<void>
  onEndReached: () => void
  onPressItem: (entry: ActivityEntry) => void
  onToggleFollow: (entry: ActivityEntry) => void
}

type Row = {key: string; heading: TextKey} | {key: string; entry: ActivityEntry}

export function ActivityList({
  items: allItems,
  suggestions: allSuggestions = NO_SUGGESTIONS,
  areSuggestionsFirst = false,
  isGrouped = false,
  isFollowed,
  onRefresh,
  onEndReached,
  onPressItem,
  onToggleFollow,
}: ActivityListProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()

  const items = useWithoutBlocked(allItems, personIdOf)
  const suggestions = useWithoutBlocked(allSuggestions ?? NO_SUGGESTIONS, personIdOf)
  const rows = useMemo((): Row[] => {
    if (!isGrouped) return items.map(toRow)
    const groups: {key: AgeBand | 'suggestions'; items: readonly ActivityEntry[]}[] =
      groupActivities(items)
    if (suggestions.length > 0) {
      const place = areSuggestionsFirst ? 0 : groups.length
      groups.splice(place, 0, {key: 'suggestions', items: suggestions})
    }
    return groups.flatMap(group => [
      {key: `group-${group.key}`, heading: `activity.${group.key}`},
      ...group.items.map(toRow),
    ])
  }, [items, suggestions, areSuggestionsFirst, isGrouped])

  return (
    <CustomRefreshControl isRefreshing={false} onRefresh={onRefresh}>
      {scrolling => (
        <ReanimatedFlashList
          {...scrolling}
          data={rows}
          extraData={isFollowed}
          keyExtractor={({key}) => key}
          getItemType={row => ('heading' in row ? 'heading' : 'entry')}
          renderItem={({item: row}) =>
            'heading' in row ? (
              <Text role="heading" style={styles.heading}>
                {t(row.heading)}
              </Text>
            ) : (
              <ActivityRow
                entry={row.entry}
                isFollowed={isFollowed(row.entry)}
                onPress={() => onPressItem(row.entry)}
                onToggleFollow={() => onToggleFollow(row.entry)}
              />
            )
          }
          ListEmptyComponent={allSuggestions && <EmptyText text={t('activity.empty')} />}
          onEndReached={onEndReached}
          onEndReachedThreshold={0.5}
          contentContainerStyle={{
            paddingBottom: Math.max(bottom + spacing.xxxl, getBarReservedSpace(bottom)),
          }}
        />
      )}
    </CustomRefreshControl>
  )
}

const NO_SUGGESTIONS: readonly FollowSuggestion[] = []
const personIdOf = ({userId}: ActivityEntry) => userId

const toRow = (entry: ActivityEntry): Row => ({key: `item-${entry.id}`, entry})

const useStyles = createStyles(({colors, spacing, typography}) => ({
  heading: {
    ...typography.largePlus,
    paddingTop: spacing.lg,
    paddingBottom: spacing.xs,
    paddingHorizontal: spacing.md,
    color: colors.primary,
  },
}))
