import {useIsFocused, useRoute} from '@react-navigation/native'
import {useEffect} from 'react'
import {useTranslation} from 'react-i18next'
import {type ClusterBarAction, useTabBarStore} from '@/platform/tab-bar/tabBarStore'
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

/** What the page offers in the floating bar; other people's collections leave it the tabs. */
export type ClusterBarMode = 'loading' | 'visitor' | 'owner' | 'organize' | 'similar'

type ClusterBar = {
  mode: ClusterBarMode
  hasSelection: boolean
  onOrganize: () => void
  onAdd: () => void
  onSimilar: () => void
  onShare: () => void
  onMove: () => void
  onRemove: () => void
  onDone: () => void
  onCloseSimilar: () => void
}

export function useClusterBar({mode, hasSelection, ...presses}: ClusterBar) {
  const {key: owner} = useRoute()
  const isFocused = useIsFocused()
  const {t} = useTranslation()
  const {primary} = useTheme().colors
  const press = useSteadyCallback((action: keyof typeof presses) => presses[action]())

  useEffect(() => {
    const bar = useTabBarStore.getState()
    if (!isFocused || mode === 'loading') return
    const icon = {size: 24, color: primary}

    if (mode === 'similar') {
      bar.setScrollToTopBar({onPress: () => press('onCloseSimilar')}, owner)
    } else if (mode === 'organize') {
      const disabled = !hasSelection
      const actions: ClusterBarAction[] = [
        {
          key: 'move',
          label: t('common.move'),
          icon: <MoveIcon {...icon} />,
          disabled,
          onPress: () => press('onMove'),
        },
        {
          key: 'remove',
          label: t('common.remove'),
          icon: <TrashIcon {...icon} />,
          disabled,
          onPress: () => press('onRemove'),
        },
        {
          key: 'done',
          label: t('common.done'),
          icon: <CheckIcon {...icon} />,
          onPress: () => press('onDone'),
        },
      ]
      const look = {width: TAB_BAR_PROFILE_ELEMENTS_WIDTH, variant: 'organize'} as const
      bar.setClusterActions(actions, look, owner)
    } else if (mode === 'owner') {
      const actions: ClusterBarAction[] = [
        {
          key: 'organize',
          label: t('cluster.organize'),
          icon: <OrganizeIcon {...icon} />,
          onPress: () => press('onOrganize'),
        },
        {
          key: 'add',
          label: t('cluster.add'),
          icon: <PlusIcon {...icon} />,
          onPress: () => press('onAdd'),
        },
        {
          key: 'similar',
          label: t('cluster.similar'),
          icon: <MagicSearchIcon {...icon} />,
          onPress: () => press('onSimilar'),
        },
        {
          key: 'share',
          label: t('cluster.share'),
          icon: <ShareIcon {...icon} />,
          onPress: () => press('onShare'),
        },
      ]
      bar.setClusterActions(actions, {}, owner)
    } else {
      bar.releaseBar(owner)
    }
  }, [isFocused, mode, hasSelection, owner, primary, press, t])

  useEffect(() => {
    if (isFocused) return () => useTabBarStore.getState().releaseBar(owner)
  }, [isFocused, owner])
}
