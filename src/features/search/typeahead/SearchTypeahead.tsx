import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {TypeaheadItem} from '@/data/repositories/records/search'
import {idOf, useWithoutBlocked} from '@/data/repositories/useWithoutBlocked'
import {createStyles} from '@/platform/theme'
import {KEEPS_FOCUS} from '@/platform/touch-and-keys/keepsFocus'
import {Skeleton} from '@/ui/chrome'
import {ScrollHost} from '@/ui/scroll-host'
import {type TypeaheadPresses, TypeaheadRow} from './TypeaheadRow'

type SearchTypeaheadProps = TypeaheadPresses & {
  items: readonly TypeaheadItem[]
  loading: boolean
  bottomInset: number
  onDrag: () => void
}

export function SearchTypeahead({
  items: found,
  loading,
  bottomInset,
  onDrag,
  ...presses
}: SearchTypeaheadProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const items = useWithoutBlocked(found, idOf)

  return (
    // A field that lost the focus would take its suggestions along.
    <ScrollHost
      {...KEEPS_FOCUS}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={onDrag}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.rows, {paddingBottom: bottomInset}]}
    >
      <Text role="heading" style={styles.heading}>
        {t('search.suggestionsHeader')}
      </Text>
      {loading && items.length === 0
        ? [0, 1, 2, 3].map(row => <RowSkeleton key={row} />)
        : items.map(item => (
            <TypeaheadRow key={`${item.kind} ${item.id}`} item={item} {...presses} />
          ))}
    </ScrollHost>
  )
}

function RowSkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.skeleton}>
      <Skeleton variant="circular" width={40} height={40} style={styles.disc} />
      <Skeleton height={14} style={styles.bar} />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  rows: {gap: spacing.md, paddingTop: spacing.md, paddingHorizontal: spacing.md},
  heading: {...typography.regularPlus, color: colors.tertiary},
  skeleton: {flexDirection: 'row', alignItems: 'center', gap: spacing.sm},
  disc: {marginHorizontal: 8},
  bar: {flex: 1, maxWidth: 160},
}))
