import {LinearGradient} from 'expo-linear-gradient'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ScreenProps} from '@/platform/pages/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {FeedMessage} from '@/ui/feed'
import {GroupedImagesHeader} from './GroupedImagesHeader'
import {ImageChoices} from './ImageChoices'
import {showNewCluster} from './showNewCluster'
import {useFillCluster} from './useFillCluster'
import {useSelectClusterElementsSearch} from './useSelectClusterElementsSearch'
import {useSelection} from './useSelection'

/** Fills a collection with pictures that go by its name. */
export function SelectClusterElementsScreen({
  route: {params},
  navigation,
}: ScreenProps<'SelectClusterElements'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const {top, bottom} = useSafeAreaInsets()
  useHideDynamicBar()

  const searchTerm = params.searchTerm.trim()
  const {elements, fetching, error, fetchMore} = useSelectClusterElementsSearch(searchTerm)
  const isLoading = fetching && elements.length === 0
  const {selection, toggle} = useSelection()

  const isNew = params.completionLabel !== 'done'
  const creation = selection.size > 0 ? 'cluster.createCluster' : 'cluster.skipAndCreate'
  const {isFilling, fill} = useFillCluster(params.clusterId, () => {
    // Whoever went back meanwhile stays where they are.
    if (!navigation.isFocused()) return
    if (isNew) showNewCluster({id: params.clusterId, name: searchTerm})
    else navigation.goBack()
  })

  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <View style={styles.chosen}>
        <GroupedImagesHeader selectedImages={[...selection.values()]} />
      </View>
      <ImageChoices
        title={t('cluster.ideasFor', {searchTerm})}
        elements={elements}
        isLoading={isLoading}
        selection={selection}
        onToggle={toggle}
        onEndReached={fetchMore}
        emptyView={searchTerm && !error ? <NothingFound /> : null}
      />
      <LinearGradient
        pointerEvents="box-none"
        colors={[`${colors.background}00`, colors.background]}
        locations={[0, 0.6]}
        style={[styles.footer, {paddingBottom: bottom + styles.footer.padding}]}
      >
        <Button
          fullWidth
          text={t(isNew ? creation : 'common.done')}
          disabled={isLoading}
          loading={isFilling}
          onPress={() => fill([...selection.keys()])}
        />
      </LinearGradient>
    </View>
  )
}

function NothingFound() {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.nothing}>
      <FeedMessage
        title={t('explore.searchElementsEmptyTitle')}
        subtitle={t('cluster.noSimilarElementsHint')}
      />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  chosen: {height: 70, alignItems: 'center', justifyContent: 'center'},
  nothing: {paddingVertical: 120},
  footer: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    padding: spacing.md,
    paddingTop: spacing.xxxl,
  },
}))
