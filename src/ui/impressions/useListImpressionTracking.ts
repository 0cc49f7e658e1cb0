import {useCallback, useEffect, useRef} from 'react'
import type {InteractionSource} from '@/data/repositories/interactionSource'
import type {ImpressionRecord} from '@/data/repositories/records/elements'
import {onAppStateChange} from '@/platform/device'
import type {ViewableItemsReport} from '@/ui/lists'
import {queueImpressions} from './impressionQueue'

type SeenElement = {id: string; slateId?: string | null}

export type ListTracking<Item> = {
  /** Only while the list is shown to the user. */
  enabled: boolean
  userInteractionSource: InteractionSource
  /** The collection, element or tab that the list belongs to. */
  contextId?: string | null
  viewable?: boolean
  /** The elements that an item stands for. */
  elementsOf?: (item: Item) => readonly SeenElement[]
}

/** Records each element once for every time that it comes into view. */
export function useListImpressionTracking<Item>({
  enabled,
  userInteractionSource,
  contextId = null,
  viewable = false,
  elementsOf = elementOfTile,
}: ListTracking<Item>): ViewableItemsReport<Item> {
  const inView = useRef<ReadonlySet<string>>(new Set())
  const forget = useCallback(() => {
    inView.current = new Set()
  }, [])

  // While cleaning up, as the list may report the new state before this component's effects run.
  useEffect(() => forget, [forget, contextId, enabled])
  useEffect(() => onAppStateChange(isActive => !isActive && forget()), [forget])

  return useCallback(
    ({viewableItems}) => {
      if (!enabled) return
      const nowInView = new Set<string>()
      const records: ImpressionRecord[] = []

      for (const {item, index} of viewableItems) {
        for (const {id, slateId = null} of elementsOf(item)) {
          if (!nowInView.has(id) && !inView.current.has(id)) {
            records.push({
              targetType: 'ELEMENT',
              targetId: id,
              userInteractionSource,
              slateId,
              contextId,
              position: index ?? null,
              ...(viewable && {viewable}),
            })
          }
          nowInView.add(id)
        }
      }
      inView.current = nowInView
      queueImpressions(records)
    },
    [enabled, userInteractionSource, contextId, viewable, elementsOf],
  )
}

/** Tiles of uploads under way are no elements yet. */
function elementOfTile(item: unknown): SeenElement[] {
  const tile = item as {id?: unknown; slateId?: string; uploadPlaceholder?: unknown} | null
  if (typeof tile?.id !== 'string' || tile.uploadPlaceholder) return []
  return [{id: tile.id, slateId: tile.slateId}]
}
