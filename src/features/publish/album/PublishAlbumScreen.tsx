import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {outOfReach} from '@/platform/accessibility'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {useBackInstead} from '@/platform/pages/useBackInstead'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {hasWords} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {useKeepDraft} from '../saved-drafts/useKeepDraft'
import {AlbumGrid} from './AlbumGrid'
import {ALBUM_HEADER_HEIGHT, AlbumHeader, type AlbumTab, AlbumTabs, TABS} from './AlbumHeader'
import {AlbumPanel} from './AlbumPanel'
import {DeniedAccess, LimitedAccess} from './PhotoAccess'
import {PicksPanel} from './PicksPanel'
import {type AlbumEntry, useAlbums} from './useAlbums'
import {usePhotoAccess} from './usePhotoAccess'
import {usePhotoPages} from './usePhotoPages'
import {usePicks} from './usePicks'

/** Offers the phone's photos and videos, to begin a post with them or to add some. */
export function PublishAlbumScreen({navigation}: ScreenProps<'PublishAlbum'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  const [isAdding] = useState(() => usePublishStore.getState().addingMore)
  const [tab, setTab] = useState<AlbumTab>('all')
  const [album, setAlbum] = useState<AlbumEntry | null>(null)
  const [isPanelOpen, setPanelOpen] = useState(false)
  const {mediaTypes} = TABS[tab]
  const access = usePhotoAccess()
  const isAllowed = access === 'granted' || access === 'limited'
  const photos = usePhotoPages(album?.id, mediaTypes, isAllowed)
  const albums = useAlbums(mediaTypes, isAllowed)
  const {picks, toggle, placeInPost} = usePicks(isAdding)
  const {askBefore} = useKeepDraft()

  function leave() {
    usePublishStore.getState().setAddingMore(false)
    leavePage(navigation)
  }

  function close() {
    // The user may have written something already, and come back here.
    const isPostLost = !isAdding && hasWords(usePublishStore.getState().draft)
    if (!isPostLost) return leave()
    // A draft takes along what is picked by now.
    placeInPost()
    askBefore(leave)
  }

  function goOn() {
    placeInPost()
    if (isAdding) return leave()
    usePublishStore.getState().setEditIndex(0)
    const isVideo = picks.picked[0]?.mediaType === 'video'
    navigation.navigate(isVideo ? 'PublishCompose' : 'PublishEdit')
  }

  useHideDynamicBar()
  useBackInstead(true, () => (isPanelOpen ? setPanelOpen(false) : close()))

  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <AlbumHeader
        title={album?.title ?? t('publish.album.recents')}
        isPanelOpen={isPanelOpen}
        onTitlePress={() => setPanelOpen(!isPanelOpen)}
        onClose={close}
      />
      <View {...outOfReach(isPanelOpen)} style={styles.filling}>
        <AlbumTabs tab={tab} onChange={setTab} />
        {access === 'limited' && <LimitedAccess onChange={photos.reload} />}
        {access === 'denied' ? (
          <DeniedAccess />
        ) : (
          <AlbumGrid
            // Another album begins at its top.
            key={`${album?.id} ${tab}`}
            items={photos.items}
            picks={picks}
            onToggle={toggle}
            onEndReached={photos.loadMore}
          />
        )}
        {picks.picked.length > 0 && <PicksPanel picks={picks} onRemove={toggle} onNext={goOn} />}
      </View>
      {isPanelOpen && (
        <View style={[styles.panel, {top: top + ALBUM_HEADER_HEIGHT}]}>
          <AlbumPanel
            albums={albums}
            firstCover={photos.items?.[0]?.uri ?? null}
            current={album}
            onSelect={chosen => {
              setAlbum(chosen)
              setPanelOpen(false)
            }}
          />
        </View>
      )}
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  filling: {flex: 1},
  panel: {...StyleSheet.absoluteFill, backgroundColor: colors.background},
}))
