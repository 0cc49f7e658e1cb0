import type {Ref} from 'react'
import type {ScrollViewInstance} from 'react-native'
import type {ScrollHandlerProcessed} from 'react-native-reanimated'

/** What the page around a grid gives to its scroll view. */
export type GridPlace = {
  ref?: Ref<ScrollViewInstance>
  scrollHandler: ScrollHandlerProcessed
  contentContainerStyle: {paddingTop?: number; paddingBottom: number; minHeight?: number}
  /** Of what stands in the place of an empty grid. */
  emptyHeight?: number
}
