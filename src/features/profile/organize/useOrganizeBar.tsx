import {useRoute} from '@react-navigation/native'
import {type ReactNode, useEffect} from 'react'
import {useTranslation} from 'react-i18next'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {useTheme} from '@/platform/theme'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {CheckIcon, MoveIcon, TrashIcon} from '@/ui/icons'
import {TAB_BAR_PROFILE_ELEMENTS_WIDTH} from '@/ui/layout'

type Actions = {move: () => void; remove: () => void; done: () => void}

type OrganizeBar = Actions & {active: boolean; hasSelection: boolean}

/** While works are organized, the floating bar offers what can be done with the ticked ones. */
export function useOrganizeBar({active, hasSelection, ...actions}: OrganizeBar) {
  const {t} = useTranslation()
  const {primary} = useTheme().colors
  const owner = `${useRoute().key}:profile-elements`
  const press = useSteadyCallback((key: keyof Actions) => actions[key]())

  useEffect(() => {
    if (!active) return
    const icon = {size: 24, color: primary}
    const action = (key: keyof Actions, shown: ReactNode, disabled = false) => ({
      key,
      label: t(`common.${key}`),
      icon: shown,
      disabled,
      onPress: () => press(key),
    })
    useTabBarStore
      .getState()
      .setClusterActions(
        [
          action('move', <MoveIcon {...icon} />, !hasSelection),
          action('remove', <TrashIcon {...icon} />, !hasSelection),
          action('done', <CheckIcon {...icon} />),
        ],
        {width: TAB_BAR_PROFILE_ELEMENTS_WIDTH, variant: 'organize'},
        owner,
      )
  }, [active, hasSelection, owner, primary, t, press])

  useEffect(() => {
    if (active) return () => useTabBarStore.getState().releaseBar(owner)
  }, [active, owner])
}
