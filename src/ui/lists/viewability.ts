export type ViewableItem<Item> = {item: Item; index?: number | null}

/** Told of all items in view whenever one joins or leaves them. */
export type ViewableItemsReport<Item> = (report: {
  viewableItems: readonly ViewableItem<Item>[]
}) => void

/** When an item counts as viewable, and who hears of it. Every list takes several of them. */
export type ViewabilityPair<Item> = {
  viewabilityConfig: {itemVisiblePercentThreshold: number; minimumViewTime: number}
  onViewableItemsChanged: ViewableItemsReport<Item>
}
