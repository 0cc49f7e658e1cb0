import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {outOfReach} from '@/platform/accessibility'
import type {ScreenProps} from '@/platform/pages/navigation'
import {createStyles} from '@/platform/theme'
import {FullScreenEmptyState, LoadErrorState, ScreenHeader} from '@/ui/chrome'
import {MasonrySkeleton} from '@/ui/feed'
import {useOrganizing} from '../organize/useOrganizing'
import {useSimilarPage} from '../similar/useSimilarPage'
import {ClusterPage} from './ClusterPage'
import type {ClusterSheet} from './ClusterSheets'
import {ClusterTopBar, TOP_BAR_HEIGHT} from './ClusterTopBar'
import {HeaderToCome} from './header/UserClusterHeader'
import {ClusterSearch} from './search/ClusterSearch'
import {useCluster} from './useCluster'
import {useClusterBar} from './useClusterBar'

/** One collection: what it is, and all that it holds. */
export function UserClusterScreen({route: {params}, navigation}: ScreenProps<'UserClusterRoot'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  const {preview} = params
  const {cluster, notFound, error, ...content} = useCluster(params.clusterId)
  const [sheet, setSheet] = useState<ClusterSheet | null>(null)
  const [isSearching, setSearching] = useState(false)
  const endSearch = () => setSearching(false)
  const organizing = useOrganizing({...content, clusterId: params.clusterId})
  const similarPage = useSimilarPage()
  const isMissing = notFound || (error !== undefined && !cluster)
  // A sheet waits for the collection, unless that cannot come or the user has gone on.
  if (sheet && (isMissing || (isSearching && !cluster))) setSheet(null)
  useFocusEffect(useCallback(() => () => setSheet(null), []))
  useClusterBar({
    canEdit: !isMissing && (cluster ? cluster.canEdit : preview?.isOwn === true),
    organizing,
    similarPage,
    onShowSheet: setSheet,
    onEndSearch: endSearch,
  })
  const goBack = () => navigation.goBack()

  if (isMissing) {
    return (
      <View style={styles.screen}>
        <ScreenHeader onBack={goBack} />
        {notFound ? (
          <FullScreenEmptyState title={t('cluster.notFound')} />
        ) : (
          <LoadErrorState onRetry={content.refresh} />
        )}
      </View>
    )
  }
  return (
    <View style={styles.screen}>
      <View {...outOfReach(cluster !== null && isSearching)} style={styles.page}>
        {/* Before the long list that it floats over, since it is read first. */}
        <ClusterTopBar
          isSearching={isSearching}
          onBack={goBack}
          onSearch={() => setSearching(true)}
          onMore={() => setSheet('menu')}
        />
        {cluster ? (
          <ClusterPage
            {...content}
            cluster={cluster}
            parentClusterId={params.parentClusterId}
            parentClusterName={params.parentClusterName}
            isSearching={isSearching}
            organizing={organizing}
            similarPage={similarPage}
            sheet={sheet}
            onShowSheet={setSheet}
          />
        ) : (
          <View style={[styles.page, {paddingTop: top + TOP_BAR_HEIGHT}]}>
            <HeaderToCome preview={preview} parentClusterName={params.parentClusterName} />
            {preview?.elementCount !== 0 && <MasonrySkeleton />}
          </View>
        )}
      </View>
      {cluster && isSearching && (
        <ClusterSearch
          cluster={cluster}
          onClose={endSearch}
          onBack={() => {
            endSearch()
            goBack()
          }}
        />
      )}
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  page: {flex: 1},
}))
