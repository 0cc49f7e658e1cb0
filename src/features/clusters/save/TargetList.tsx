import {type ReactElement, type Ref, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {FlatList, Text, View} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {createStyles} from '@/platform/theme'
import {ClusterRow} from './ClusterRow'
import {ClusterSubtree} from './ClusterSubtree'
import type {OwnCollection} from './ownCollections'

type TargetListProps = {
  ref: Ref<FlatList<OwnCollection>>
  collections: readonly OwnCollection[]
  /** Stands above the collections. */
  header?: ReactElement
  emptyView?: ReactElement
  footer?: ReactElement
  bottomGap: number
  onSelect: (cluster: ClusterSummary) => void
  onCreateWithin: (parent: ClusterSummary) => void
}

/** The user's collections, each with those within it. */
export function TargetList({
  ref,
  collections,
  header,
  emptyView,
  footer,
  bottomGap,
  onSelect,
  onCreateWithin,
}: TargetListProps) {
  const [expandedIds, setExpandedIds] = useState<readonly string[]>([])

  return (
    <FlatList
      ref={ref}
      data={collections}
      extraData={expandedIds}
      keyExtractor={({id}) => id}
      renderItem={({item}) => (
        <>
          <ClusterRow cluster={item} onPress={() => onSelect(item)} />
          {item.subclusters?.length ? (
            <ClusterSubtree
              subclusters={item.subclusters}
              isExpanded={expandedIds.includes(item.id)}
              onExpand={() => setExpandedIds([...expandedIds, item.id])}
              onSelect={onSelect}
              onCreate={() => onCreateWithin(item)}
            />
          ) : null}
        </>
      )}
      ListHeaderComponent={header}
      ListEmptyComponent={emptyView}
      ListFooterComponent={footer}
      // As many as fill the highest sheet, which therefore comes in its full height.
      initialNumToRender={12}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{paddingBottom: bottomGap}}
    />
  )
}

/** When no collection has the name that was searched for. */
export function NoSuchCollection() {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.empty}>
      <Text accessibilityLiveRegion="polite" style={styles.title}>
        {t('explore.searchClustersEmptyTitle')}
      </Text>
      <Text style={styles.hint}>{t('explore.searchEmptyHint')}</Text>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  empty: {alignItems: 'center', gap: spacing.xxs, padding: spacing.xl},
  title: {...typography.largePlus, textAlign: 'center', color: colors.primary},
  hint: {...typography.regular, textAlign: 'center', color: colors.tertiary},
}))
