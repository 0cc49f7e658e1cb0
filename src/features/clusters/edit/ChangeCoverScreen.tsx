import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ScreenProps} from '@/platform/pages/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {tileHeight} from '@/ui/elements'
import {InPlaceOfElements, useTileRenderer, useVisibleElements} from '@/ui/feed'
import {Masonry} from '@/ui/lists'
import {CustomRefreshControl} from '@/ui/refresh'
import {useClusterElements} from '../cluster/useClusterElements'
import {EditHeader} from './EditHeader'
import {useChooseCover} from './useChooseCover'

const COLUMNS = 3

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
  const list = useClusterElements(clusterId)
  const elements = useVisibleElements(list.elements)
  useHideDynamicBar()

  return (
    <View style={styles.screen}>
      <EditHeader
        title={t('cluster.changeCover')}
        left={{label: t('common.back'), onPress: () => navigation.goBack()}}
        right={{label: t('common.upload'), onPress: choosePhoto}}
      />
      <CustomRefreshControl isRefreshing={list.isPullingToRefresh} onRefresh={list.refresh}>
        {({onScroll, scrollEventThrottle}) => (
          <Masonry
            testID="cover-choices"
            columnCount={COLUMNS}
            items={elements}
            heightOf={tileHeight}
            renderTile={renderTile}
            scrollHandlers={[onScroll]}
            scrollEventThrottle={scrollEventThrottle}
            onEndReached={list.fetchMore}
            contentContainerStyle={{paddingBottom: bottom}}
            emptyView={<InPlaceOfElements list={list} columns={COLUMNS} emptyView={null} />}
            footer={list.isFetchingMore && <LogoSpinner size={20} style={styles.more} />}
          />
        )}
      </CustomRefreshControl>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  more: {alignSelf: 'center', margin: spacing.md},
}))
