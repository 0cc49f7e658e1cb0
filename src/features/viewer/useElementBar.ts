import {useIsFocused, useRoute} from '@react-navigation/native'
import {useEffect} from 'react'
import {type ElementBarActions, useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {useSteadyCallback} from '@/platform/useSteadyCallback'

/** Puts the element's actions into the floating bar while its page is focused. */
export function useElementBar({elementId, saved, scrollToTop, ...presses}: ElementBarActions) {
  const {key} = useRoute()
  const isFocused = useIsFocused()
  const onSave = useSteadyCallback(presses.onSave)
  const onShare = useSteadyCallback(presses.onShare)
  const onMore = useSteadyCallback(presses.onMore)

  useEffect(() => {
    if (!isFocused) return
    const actions = {elementId, saved, onSave, onShare, onMore, scrollToTop}
    useTabBarStore.getState().setElementActions(actions, key)
  }, [isFocused, key, elementId, saved, onSave, onShare, onMore, scrollToTop])

  useEffect(() => {
    if (isFocused) return () => useTabBarStore.getState().releaseBar(key)
  }, [isFocused, key])
}
