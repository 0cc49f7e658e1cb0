import {type ComponentProps, useCallback} from 'react'
import type {InteractionAttribution} from '@/data/repositories/interactionSource'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {MoveToClusterSheet, useElementMoveLongPress} from '@/features/clusters'
import {ElementGrid} from '@/ui/feed'

type FeedGridProps = Omit<ComponentProps<typeof ElementGrid>, 'onLongPressElement'> & {
  /** What the service hears of where an element was found. */
  attribution: InteractionAttribution
}

/** A grid whose tiles are saved by holding them. */
export function FeedGrid({attribution, ...grid}: FeedGridProps) {
  const {onLongPressElement, sheetProps} = useElementMoveLongPress({attribution})
  const save = useCallback(
    ({id, slateId}: ElementTileItem) => onLongPressElement(id, slateId ? {slateId} : undefined),
    [onLongPressElement],
  )

  return (
    <>
      <ElementGrid {...grid} onLongPressElement={save} />
      <MoveToClusterSheet {...sheetProps} />
    </>
  )
}
