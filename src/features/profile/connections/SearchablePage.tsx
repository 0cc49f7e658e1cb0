import type {ReactNode} from 'react'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {FeedErrorState} from '@/ui/feed'
import {SearchInput} from '@/ui/inputs'

/** A search waits until the typing has rested for as long. */
export const SEARCH_DELAY_MS = 400

type SearchablePageProps = {
  query: string
  onQueryChange: (query: string) => void
  /** "Search" if not given. */
  placeholder?: string
  list: {error: unknown; refresh: () => void}
  isLoading: boolean
  isEmpty: boolean
  emptyText: string
  /** The list itself. */
  children: ReactNode
}

/** A search field above a list, or above what is to be said in its place. */
export function SearchablePage({
  query,
  onQueryChange,
  placeholder,
  children,
  ...state
}: SearchablePageProps) {
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <SearchInput
        value={query}
        onChangeText={onQueryChange}
        placeholder={placeholder}
        style={styles.search}
      />
      {state.isLoading || state.isEmpty ? <InPlaceOfList {...state} /> : children}
    </View>
  )
}

type State = Pick<SearchablePageProps, 'list' | 'isLoading' | 'emptyText'>

function InPlaceOfList({list, isLoading, emptyText}: State) {
  const styles = useStyles()
  const {colors} = useTheme()
  if (isLoading) return <LogoSpinner tintColor={colors.tertiary} style={styles.spinner} />
  if (list.error) return <FeedErrorState onRetry={list.refresh} />
  return (
    <View style={styles.place}>
      <Text style={styles.empty}>{emptyText}</Text>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  page: {flex: 1, backgroundColor: colors.background},
  search: {margin: spacing.md},
  spinner: {alignSelf: 'center', marginVertical: spacing.md},
  place: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.md},
  empty: {...typography.large, textAlign: 'center', color: colors.tertiary},
}))
