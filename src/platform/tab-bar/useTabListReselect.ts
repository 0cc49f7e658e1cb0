import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native'
import {type RefObject, useRef} from 'react'
import {useSharedValue} from 'react-native-reanimated'
import {type ScrollableList, scrollListToTop} from '../scrollListTo'
import {useOwnTabToken, useTabReselect} from './tabReselect'

type TabList<List> = {
  /** The list's page is the one that its pager shows. */
  pagerActive: boolean
  refresh: () => void
  listRef?: RefObject<List | null>
}

/** For the list at the top of a tab. It has to keep `scrollY` at its offset. */
export function useTabListReselect<List extends ScrollableList>({
  pagerActive,
  refresh,
  listRef: givenRef,
}: TabList<List>) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const ownRef = useRef<List>(null)
  const listRef = givenRef ?? ownRef
  const scrollY = useSharedValue(0)

  useTabReselect({
    token: useOwnTabToken(),
    isActive: () => pagerActive && navigation.isFocused(),
    isAtTop: () => scrollY.get() <= 0.5,
    refresh,
    scrollToTop: () => scrollListToTop(listRef.current, scrollY.get()),
  })
  return {listRef, scrollY}
}
