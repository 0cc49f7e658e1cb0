import {onSignOut} from '@/data/repositories/session/onSignOut'
import type {CanvasCamera} from './camera/camera'
import type {CanvasSource} from './datasets/loadBaseDataset'

/** Where the user last opened an element from a canvas; the same canvas starts there again. */
let kept: {key: string; camera: CanvasCamera} | null = null
onSignOut(() => {
  kept = null
})

export function getCachedCanvasCamera(source: CanvasSource | undefined): CanvasCamera | null {
  return kept?.key === keyOf(source) ? kept.camera : null
}

export function setCachedCanvasCamera(source: CanvasSource | undefined, camera: CanvasCamera) {
  kept = {key: keyOf(source), camera}
}

function keyOf(source: CanvasSource | undefined): string {
  switch (source?.source) {
    case 'element':
      return `element:${source.elementId}`
    case 'cluster':
      return `cluster:${source.clusterId}`
    case 'user':
      return `user:${source.userId}`
    case 'elements':
      return `elements:${source.datasetKey}`
    case undefined:
      return 'for-you'
  }
}
