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
