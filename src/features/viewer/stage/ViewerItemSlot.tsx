import type {ViewerElement} from '@/ui/opening'
import {useShownDetails} from '../details/useShownDetails'
import {ElementPage} from './ElementPage'
import type {PagePresses} from './MediaPage'

type ViewerItemSlotProps = PagePresses & {
  id: string
  isActive: boolean
  /** As the list shows the element, if it does. */
  tile?: ViewerElement
}

export function ViewerItemSlot({id, isActive, tile, ...presses}: ViewerItemSlotProps) {
  const element = useShownDetails(id, tile)
  if (!element) return null
  // Only the details tell which picture of a group was opened, and pages begin anew with that.
  return (
    <ElementPage key={element.mediaIndex ?? 0} element={element} isActive={isActive} {...presses} />
  )
}
