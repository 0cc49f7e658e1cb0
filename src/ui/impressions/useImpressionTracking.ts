import {useMemo} from 'react'
import type {ViewabilityPair} from '@/ui/lists'
import {type ListTracking, useListImpressionTracking} from './useListImpressionTracking'

/** Any part of the item shows. */
export const IMPRESSION_VIEWABILITY_CONFIG = {itemVisiblePercentThreshold: 1, minimumViewTime: 0}

const VIEWABLE_IMPRESSION_CONFIG = {itemVisiblePercentThreshold: 50, minimumViewTime: 1_000}

/** Tells the service what the user sees of a list, and what the user can have looked at. */
export function useImpressionTracking<Item>(
  tracking: Omit<ListTracking<Item>, 'viewable'>,
): ViewabilityPair<Item>[] {
  const trackSeen = useListImpressionTracking<Item>(tracking)
  const trackViewed = useListImpressionTracking<Item>({...tracking, viewable: true})

  return useMemo(
    () => [
      {viewabilityConfig: IMPRESSION_VIEWABILITY_CONFIG, onViewableItemsChanged: trackSeen},
      {viewabilityConfig: VIEWABLE_IMPRESSION_CONFIG, onViewableItemsChanged: trackViewed},
    ],
    [trackSeen, trackViewed],
  )
}
