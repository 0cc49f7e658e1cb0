import {type Ref, useImperativeHandle, useRef} from 'react'
import type {SharedValue} from 'react-native-reanimated'
import {Pager, type PagerHandle} from '@/ui/pager'
import {type ChannelPageProps, HomePage} from './HomePage'
import {useMountedPages} from './useMountedPages'

export type HomePagesHandle = {goToPage: (index: number) => void}

type HomePagesProps = Omit<ChannelPageProps, 'channelKey' | 'isSelected'> & {
  ref: Ref<HomePagesHandle>
  pagerOffset: SharedValue<number>
  /** The pinned channels, in order. */
  pageKeys: readonly string[]
  selectedIndex: number
  onIndexChange: (index: number) => void
}

export function HomePages({
  ref,
  pagerOffset,
  pageKeys,
  selectedIndex,
  onIndexChange,
  ...page
}: HomePagesProps) {
  const pager = useRef<PagerHandle>(null)
  const {mountedKeys, mountPage} = useMountedPages(pageKeys, selectedIndex)

  useImperativeHandle(ref, () => ({
    goToPage(index) {
      mountPage(pageKeys[index] ?? '')
      // At once: to slide there takes time, and leads past pages that do not exist yet.
      pager.current?.goToPage(index, {animated: false})
    },
  }))

  return (
    <Pager
      ref={pager}
      offset={pagerOffset}
      initialPage={selectedIndex}
      onDragStart={page.onRevealHeader}
      onPageSelected={onIndexChange}
    >
      {pageKeys.map((key, index) => (
        <HomePage
          key={key}
          {...page}
          index={index}
          pagerOffset={pagerOffset}
          channelKey={key}
          isMounted={mountedKeys.includes(key)}
          isSelected={index === selectedIndex}
        />
      ))}
    </Pager>
  )
}
