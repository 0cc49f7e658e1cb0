import {Dimensions} from 'react-native'

/** Lists and scroll views name it differently. */
export type ScrollableList = {
  scrollToOffset?: (target: {offset: number; animated: boolean}) => void
  scrollTo?: (target: {y: number; animated: boolean}) => void
}

export function scrollListTo(
  list: ScrollableList | null,
  offset: number,
  {animated}: {animated: boolean},
) {
  if (list?.scrollToOffset) list.scrollToOffset({offset, animated})
  else list?.scrollTo?.({y: offset, animated})
}

/** From afar, it begins near the top: what lies between would fly by too fast to be drawn. */
export function scrollListToTop(list: ScrollableList | null, from: number) {
  const near = 3 * Dimensions.get('window').height
  if (from > near) scrollListTo(list, near, {animated: false})
  scrollListTo(list, 0, {animated: true})
}
