import type {Ref} from 'react'
import type {SharedValue} from 'react-native-reanimated'
import {Pager, type PagerHandle} from '@/ui/pager'
import {HomePage, type HomePageProps} from './HomePage'

type HomePagesProps = Omit<HomePageProps, 'channelKey' | 'isSelected' | 'isActive'> & {
  pager: Ref<PagerHandle>
  pagerOffset: SharedValue<number>
  /** The pinned channels, in order. */
  pageKeys: readonly string[]
  /** The others stay empty until they are near. */
  mountedKeys: readonly string[]
  selectedIndex: number
  onIndexChange: (index: number) => void
  /** No other screen covers the home screen. */
  isFocused: boolean
}

export function HomePages({
  pager,
  pagerOffset,
  pageKeys,
  mountedKeys,
  selectedIndex,
  onIndexChange,
  isFocused,
  ...page
}: HomePagesProps) {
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
          channelKey={key}
          isMounted={mountedKeys.includes(key)}
          isSelected={index === selectedIndex}
          isActive={isFocused && index === selectedIndex}
        />
      ))}
    </Pager>
  )
}
