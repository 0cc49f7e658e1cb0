import {useDeferredValue, useMemo, useRef, useState} from 'react'
import {useSharedValue} from 'react-native-reanimated'
import {playHaptic} from '@/platform/haptics'
import {headerListId, type useCollapsibleHeader} from '@/ui/header'
import type {PagerHandle} from '@/ui/pager'
import {CHANNEL_FOR_YOU} from '../channels/channels'
import {useHasSettled} from '../useHasSettled'

type Header = Pick<ReturnType<typeof useCollapsibleHeader>, 'activateList' | 'revealHeader'>

const NO_KEYS: readonly string[] = []

/** Which channel shows, and which pages exist: those seen, and those a swipe away. */
export function useChannelPager(channels: readonly string[], {activateList, revealHeader}: Header) {
  const pager = useRef<PagerHandle>(null)
  const pagerOffset = useSharedValue(0)
  const [selectedKey, setSelectedKey] = useState(CHANNEL_FOR_YOU)
  const [visitedKeys, setVisitedKeys] = useState<readonly string[]>([CHANNEL_FOR_YOU])
  if (selectedKey !== CHANNEL_FOR_YOU && !channels.includes(selectedKey)) {
    setSelectedKey(CHANNEL_FOR_YOU)
  }
  const selectedIndex = Math.max(channels.indexOf(selectedKey), 0)

  const neighbours = useMemo(
    () => channels.filter((_key, index) => Math.abs(index - selectedIndex) === 1),
    [channels, selectedIndex],
  )
  // The neighbours are drawn when the page itself has been, and give way to every touch.
  const hasSettled = useHasSettled()
  const readyNeighbours = useDeferredValue(hasSettled ? neighbours : NO_KEYS)

  function visit(key: string) {
    setVisitedKeys(keys => (keys.includes(key) ? keys : [...keys, key]))
  }

  return {
    pager,
    pagerOffset,
    selectedKey,
    selectedIndex,
    mountedKeys: [...visitedKeys, ...readyNeighbours],

    goToChannel(index: number) {
      const key = channels[index]
      if (key === undefined || index === selectedIndex) return
      visit(key)
      revealHeader()
      // At once: to slide there takes time, and leads past pages that do not exist yet.
      pager.current?.goToPage(index, {animated: false})
    },

    onIndexChange(index: number) {
      const key = channels[index]
      if (key === undefined) return
      setSelectedKey(key)
      visit(key)
      activateList(headerListId(key))
      playHaptic('selection')
    },
  }
}
