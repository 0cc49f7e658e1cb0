import {useTranslation} from 'react-i18next'
import {FlatList, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {EmptyText, ScreenHeader} from '@/ui/chrome'
import {appAlert} from '@/ui/feedback'
import {useGoingOn} from '@/ui/top-layer'
import {usePublishStore} from '../draft/publishStore'
import {withoutLeftCommunity} from '../options/withoutLeftCommunity'
import {DraftRow} from './DraftRow'
import {deleteDraft, type SavedDraft, useDrafts} from './savedDrafts'

/** The posts that wait to be finished. */
export function PublishDraftsScreen({navigation}: ScreenProps<'PublishDrafts'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const drafts = useDrafts()
  const {refOf, goOnAfter} = useGoingOn()
  useHideDynamicBar()

  function open(draft: SavedDraft) {
    usePublishStore.getState().start(withoutLeftCommunity(draft))
    navigation.navigate('PublishCompose')
  }

  function askToDelete({draftId}: SavedDraft) {
    appAlert(t('publish.drafts.deleteTitle'), t('publish.drafts.deleteBody'), [
      {text: t('common.cancel'), style: 'cancel'},
      {
        text: t('cluster.delete'),
        style: 'destructive',
        onPress() {
          goOnAfter(draftId)
          deleteDraft(draftId)
        },
      },
    ])
  }

  return (
    <View style={styles.screen}>
      <ScreenHeader title={t('publish.drafts.title')} onBack={() => leavePage(navigation)} />
      <FlatList
        data={drafts}
        keyExtractor={({draftId}) => draftId}
        renderItem={({item}) => (
          <DraftRow
            draft={item}
            onPress={() => open(item)}
            deleteButton={refOf(item.draftId)}
            onDelete={() => askToDelete(item)}
          />
        )}
        ListEmptyComponent={<EmptyText text={t('publish.drafts.empty')} style={styles.empty} />}
        contentContainerStyle={[styles.list, {paddingBottom: bottom}]}
      />
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  list: {flexGrow: 1},
  empty: {marginVertical: 'auto'},
}))
