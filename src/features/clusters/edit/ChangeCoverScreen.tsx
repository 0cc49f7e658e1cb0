import {useCallback} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {repositories} from '@/data/repositories/repositories'
import type {ScreenProps} from '@/platform/pages/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {tileHeight} from '@/ui/elements'
import {useTileRenderer, useVisibleElements} from '@/ui/feed'
import {Masonry} from '@/ui/lists'
import {CustomRefreshControl} from '@/ui/refresh'
import {EditHeader} from './EditHeader'
import {useChooseCover} from './useChooseCover'
import {usePagedFeed} from './usePagedFeed'

/** Offers a collection's own pictures, and the phone's, as its cover. */
export function ChangeCoverScreen({
  route: {
    params: {clusterId},
  },
  navigation,
}: ScreenProps<'ChangeCover'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const {chooseElement, choosePhoto} = useChooseCover()
  const renderTile = useTileRenderer(chooseElement)
  const feed = usePagedFeed(
    useCallback(cursor => repositories.cluster.getElements(clusterId, cursor), [clusterId]),
  )
  const elements = useVisibleElements(feed.items)
  useHideDynamicBar()

  return (
    <View style={styles.screen}>
      <EditHeader
        title={t('cluster.changeCover')}
        left={{label: t('common.back'), onPress: () => navigation.goBack()}}
        right={{label: t('common.upload'), onPress: choosePhoto}}
      />
      {feed.status === 'loading' ? (
        <View style={styles.middle}>
          <LogoSpinner size={40} />
        </View>
      ) : (
        <CustomRefreshControl isRefreshing={feed.refreshing} onRefresh={feed.refresh}>
          {({onScroll, scrollEventThrottle}) => (
            <Masonry
              testID="cover-choices"
              columnCount={3}
              items={elements}
              heightOf={tileHeight}
              renderTile={renderTile}
              scrollHandlers={[onScroll]}
              scrollEventThrottle={scrollEventThrottle}
              onEndReached={feed.loadMore}
              contentContainerStyle={{paddingBottom: bottom}}
              footer={
                feed.isFetchingMore && (
                  <View style={styles.more}>
                    <LogoSpinner size={20} />
                  </View>
                )
              }
            />
          )}
        </CustomRefreshControl>
      )}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  more: {alignItems: 'center', padding: spacing.md},
}))
