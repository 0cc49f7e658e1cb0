import {useFocusEffect, useRoute} from '@react-navigation/native'
import {type ReactNode, useCallback} from 'react'
import {useTranslation} from 'react-i18next'
import type {TextKey} from '@/i18n/texts'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {useTheme} from '@/platform/theme'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {
  CheckIcon,
  MagicSearchIcon,
  MoveIcon,
  OrganizeIcon,
  PlusIcon,
  ShareIcon,
  TrashIcon,
} from '@/ui/icons'
import {TAB_BAR_PROFILE_ELEMENTS_WIDTH} from '@/ui/layout'
import type {useOrganizing} from '../organize/useOrganizing'
import type {useSimilarPage} from '../similar/useSimilarPage'
import type {ClusterSheet} from './ClusterSheets'

type ClusterBar = {
  /** Also while the collection is on its way. */
  canEdit: boolean
  organizing: ReturnType<typeof useOrganizing>
  similarPage: ReturnType<typeof useSimilarPage>
  onShowSheet: (sheet: ClusterSheet) => void
  /** A search would cover what the bar opens. */
  onEndSearch: () => void
}

/** What the page offers in the floating bar. Other people's collections leave it the tabs. */
export function useClusterBar({
  canEdit,
  organizing,
  similarPage,
  onShowSheet,
  onEndSearch,
}: ClusterBar) {
  const {key: owner} = useRoute()
  const {t} = useTranslation()
  const {primary} = useTheme().colors
  const {isOrganizing, selectedIds} = organizing
  const isSimilarOpen = similarPage.isOpen
  const hasSelection = selectedIds.size > 0

  const closeSimilar = useSteadyCallback(similarPage.close)
  const actions = {
    organize() {
      onEndSearch()
      organizing.start()
    },
    add: () => onShowSheet('create'),
    similar() {
      onEndSearch()
      similarPage.open()
    },
    share: () => onShowSheet('share'),
    move: organizing.chooseTarget,
    remove: organizing.removeSelected,
    done: organizing.end,
  }
  const press = useSteadyCallback((key: ActionKey) => actions[key]())

  const fillBar = useCallback(() => {
    const bar = useTabBarStore.getState()
    const icon = {size: 24, color: primary}
    const action = (key: ActionKey, label: TextKey, shown: ReactNode, disabled = false) => ({
      key,
      label: t(label),
      icon: shown,
      disabled,
      onPress: () => press(key),
    })

    if (!canEdit) {
      bar.releaseBar(owner)
    } else if (isSimilarOpen) {
      bar.setScrollToTopBar({onPress: closeSimilar}, owner)
    } else if (isOrganizing) {
      bar.setClusterActions(
        [
          action('move', 'common.move', <MoveIcon {...icon} />, !hasSelection),
          action('remove', 'common.remove', <TrashIcon {...icon} />, !hasSelection),
          action('done', 'common.done', <CheckIcon {...icon} />),
        ],
        {width: TAB_BAR_PROFILE_ELEMENTS_WIDTH, variant: 'organize'},
        owner,
      )
    } else {
      bar.setClusterActions(
        [
          action('organize', 'cluster.organize', <OrganizeIcon {...icon} />),
          action('add', 'cluster.add', <PlusIcon {...icon} />),
          action('similar', 'cluster.similar', <MagicSearchIcon {...icon} />),
          action('share', 'cluster.share', <ShareIcon {...icon} />),
        ],
        {},
        owner,
      )
    }
  }, [isSimilarOpen, isOrganizing, hasSelection, canEdit, owner, primary, t, press, closeSimilar])
  useFocusEffect(fillBar)
  useFocusEffect(useCallback(() => () => useTabBarStore.getState().releaseBar(owner), [owner]))
}

type ActionKey = 'organize' | 'add' | 'similar' | 'share' | 'move' | 'remove' | 'done'
