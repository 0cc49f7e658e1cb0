import {useDeferredValue, useMemo, useState} from 'react'
import {useHasSettled} from '@/platform/useHasSettled'

const NO_KEYS: readonly string[] = []

/** Which pages exist: those seen, and those a swipe away. */
export function useMountedPages(pageKeys: readonly string[], selectedIndex: number) {
  const selectedKey = pageKeys[selectedIndex] ?? ''
  const [visitedKeys, setVisitedKeys] = useState<readonly string[]>([selectedKey])
  if (!visitedKeys.includes(selectedKey)) setVisitedKeys([...visitedKeys, selectedKey])

  const neighbours = useMemo(
    () => pageKeys.filter((_key, index) => Math.abs(index - selectedIndex) === 1),
    [pageKeys, selectedIndex],
  )
  // The neighbours are drawn when the page itself has been, and give way to every touch.
  const hasSettled = useHasSettled()
  const readyNeighbours = useDeferredValue(hasSettled ? neighbours : NO_KEYS)

  return {
    mountedKeys: [...visitedKeys, ...readyNeighbours],
    mountPage(key: string) {
      setVisitedKeys(keys => (keys.includes(key) ? keys : [...keys, key]))
    },
  }
}
