import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, View} from 'react-native'
import {outOfReach} from '@/platform/accessibility'
import type {ScreenProps} from '@/platform/pages/navigation'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {SafeAreaView} from '@/ui/chrome'
import {FeedMessage} from '@/ui/feed'
import {createCanvasEntryHandoff} from '@/ui/opening'
import {useAllElements} from '../lists/useAllElements'
import {AllElementsHeader} from './AllElementsHeader'
import {AllElementsSearchOverlay} from './AllElementsSearchOverlay'
import {OwnElementGrid} from './OwnElementGrid'

const VIEWER_SOURCE: ElementViewerSource = {kind: 'all-elements'}

/** Everything that the signed-in user has saved or made, with a search through it. */
export function AllElementsScreen({navigation}: ScreenProps<'AllElements'>) {
  const {t} = useTranslation()
  const openPage = useOpenPage()
  const [searchTerm, setSearchTerm] = useState('')
  const list = useAllElements()
  const {elements} = list
  const isSearching = searchTerm !== ''
  const formattedCount = list.totalCount ?? elements.length
  const title = t('settings.allElements')

  const openCanvas = () =>
    openPage(Routes.INFINITE_CANVAS, {
      source: 'elements',
      handoffId: createCanvasEntryHandoff({elements}),
      datasetKey: 'all-elements',
      title,
      requestAt: Date.now(),
    })

  return (
    <SafeAreaView edges={['left', 'right']}>
      <AllElementsHeader
        onBackPress={() => navigation.goBack()}
        onCanvasPress={elements.length > 0 ? openCanvas : undefined}
        onSearch={setSearchTerm}
      />
      <View {...outOfReach(isSearching)} style={styles.filling}>
        <OwnElementGrid
          list={list}
          title={title}
          count={
            list.hasResolvedFirstPage
              ? t('settings.allElementsDescription', {formattedCount}).toLowerCase()
              : null
          }
          emptyView={
            <FeedMessage
              title={t('profile.emptyOwnElementsTitle')}
              subtitle={t('profile.emptyOwnElementsHint')}
            />
          }
          viewerSource={VIEWER_SOURCE}
        />
      </View>
      <AllElementsSearchOverlay
        visible={isSearching}
        searchTerm={searchTerm}
        viewerSource={VIEWER_SOURCE}
        emptyView={
          <FeedMessage
            title={t('profile.searchElementsEmptyTitle')}
            subtitle={t('profile.searchElementsEmptyHint')}
          />
        }
      />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({filling: {flex: 1}})
