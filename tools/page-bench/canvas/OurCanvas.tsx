import {InfiniteCanvas} from '@/features/canvas/InfiniteCanvas'
import {elements} from './elements'

/** The canvas with all that goes on beside it while the user moves. */
export function OurCanvas() {
  return (
    <InfiniteCanvas
      elements={elements}
      datasetKey="bench"
      initialCamera={{camX: 0, camY: 0, scale: 1}}
      hasMore={false}
      isLoadingMore={false}
      impressions={{enabled: true, source: 'CANVAS', contextId: null}}
      onFocusElement={ignore}
      onOpenElement={ignore}
    />
  )
}

function ignore() {}
