import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import {ElementGrid} from '@/ui/elements'
import {elements} from './elements'

const tracking = {enabled: true, userInteractionSource: INTERACTION_SOURCE.ForYou}

export function OurGrid() {
  return (
    <ElementGrid elements={elements} tracking={tracking} onPress={ignore} onLongPress={ignore} />
  )
}

function ignore() {}
