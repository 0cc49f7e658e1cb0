import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useEffect} from 'react'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {repositories} from '@/data/repositories/repositories'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {createStyles} from '@/platform/theme'
import {headerListId, useCollapsibleHeader, useCollapsibleHeaderList} from '@/ui/header'
import {getSearchScreenBottomContentInset, HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {useOpenCollection} from '@/ui/opening'
import {useSearchHistory} from './history/useSearchHistory'
import {SearchHome} from './home/SearchHome'
import {SearchResults} from './results/SearchResults'
import {SearchHeader} from './SearchHeader'
import {SearchTypeahead} from './typeahead/SearchTypeahead'
import {useSearchTypeahead} from './typeahead/useSearchTypeahead'
import {usePendingSearch} from './usePendingSearch'
import {useSearchInput} from './useSearchInput'

const HOME_LIST = headerListId('search-home')

/** Looks for elements, collections and people everywhere in Tavik. */
export function SearchScreen() {
  const styles = useStyles()
  const insets = useSafeAreaInsets()
  const topInset = insets.top + HEADER_CONTENT_HEIGHT
  const bottomInset = getSearchScreenBottomContentInset(insets.bottom)
  const isEnabled = repositories.search.getAvailability() === 'available'

  const history = useSearchHistory(isEnabled)
  const search = useSearchInput({
    isEnabled,
    onSubmit: searchTerm => void history.rememberSearchTerm(searchTerm),
  })
  const {page, submittedTerm, submit} = search
  const typeahead = useSearchTypeahead(search.text, isEnabled && search.isTyping)
  usePendingSearch(searchTerm => {
    if (isEnabled) submit(searchTerm)
  })
  useFocusEffect(highlightSearchInBar)

  const header = useCollapsibleHeader(topInset, HOME_LIST)
  const {revealHeader} = header
  const homeList = useCollapsibleHeaderList(header.headerChrome, HOME_LIST)
  useEffect(() => {
    if (page !== 'landing') revealHeader()
  }, [page, revealHeader])

  const openPage = useOpenPage()
  const openCollection = useOpenCollection()
  const openProfile = useCallback(
    (userId: string) => openPage(Routes.PROFILE, {userId}),
    [openPage],
  )

  return (
    <View style={styles.screen}>
      <SearchHeader
        {...header}
        inputProps={search.inputProps}
        onCanvasPress={() => openPage(Routes.INFINITE_CANVAS)}
      />
      {page === 'landing' ? (
        <SearchHome
          {...homeList}
          recentTerms={isEnabled ? history.searchTerms : []}
          areRecentsLoading={history.isLoadingInitial}
          onRecentPress={submit}
          onForgetRecent={searchTerm => void history.forgetSearchTerm(searchTerm)}
          topInset={topInset}
          bottomInset={bottomInset}
        />
      ) : (
        <View style={[styles.belowHeader, {paddingTop: topInset}]}>
          {page === 'typeahead' ? (
            <SearchTypeahead
              items={typeahead.items}
              loading={typeahead.loading}
              bottomInset={bottomInset}
              onDrag={search.putKeyboardAway}
              onTermPress={submit}
              onUserPress={openProfile}
              onClusterPress={openCollection}
            />
          ) : (
            <SearchResults
              key={submittedTerm}
              searchTerm={submittedTerm ?? ''}
              bottomInset={bottomInset}
              onClusterPress={openCollection}
              onProfilePress={openProfile}
            />
          )}
        </View>
      )}
    </View>
  )
}

/** None of the floating bar's tabs is the selected one meanwhile. */
function highlightSearchInBar() {
  const {setSearchOpen} = useTabBarStore.getState()
  setSearchOpen(true)
  return () => setSearchOpen(false)
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  belowHeader: {flex: 1},
}))
