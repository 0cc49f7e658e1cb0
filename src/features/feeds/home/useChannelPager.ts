import {useEffect, useRef, useState} from 'react'
import {useSharedValue} from 'react-native-reanimated'
import {CHANNEL_FOR_YOU} from '@/data/repositories/homeChannels'
import {playHaptic} from '@/platform/touch-and-keys/haptics'
import {headerListId, type useCollapsibleHeader} from '@/ui/header'
import type {HomePagesHandle} from './HomePages'

type Header = Pick<ReturnType<typeof useCollapsibleHeader>, 'activateList' | 'revealHeader'>

/** Which channel shows, and the way to the others. */
export function useChannelPager(channels: readonly string[], {activateList, revealHeader}: Header) {
  const pages = useRef<HomePagesHandle>(null)
  const pagerOffset = useSharedValue(0)
  const [selectedKey, setSelectedKey] = useState(CHANNEL_FOR_YOU)
  if (selectedKey !== CHANNEL_FOR_YOU && !channels.includes(selectedKey)) {
    setSelectedKey(CHANNEL_FOR_YOU)
  }
  const [awaitedKey, setAwaitedKey] = useState<string | null>(null)
  if (awaitedKey !== null && channels.includes(awaitedKey)) {
    setSelectedKey(awaitedKey)
    setAwaitedKey(null)
  }
  const selectedIndex = Math.max(channels.indexOf(selectedKey), 0)
  useEffect(() => activateList(headerListId(selectedKey)), [activateList, selectedKey])

  function goToChannel(index: number) {
    if (channels[index] === undefined || index === selectedIndex) return
    revealHeader()
    pages.current?.goToPage(index)
  }

  return {
    pages,
    pagerOffset,
    selectedKey,
    selectedIndex,
    goToChannel,

    /** Also to one that was pinned just now: its page is the first to be drawn. */
    goToKey(key: string) {
      setAwaitedKey(key)
      goToChannel(channels.indexOf(key))
    },

    onIndexChange(index: number) {
      const key = channels[index]
      if (key === undefined) return
      setSelectedKey(key)
      playHaptic('selection')
    },
  }
}
