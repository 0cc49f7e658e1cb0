import {CANVAS_URL_BASE} from '@/platform/outside/webLinks'
import type {CanvasSource} from '../datasets/loadBaseDataset'

/** Leads to the same world; to For You where there is none that others could see. */
export function canvasLink(source: CanvasSource | undefined, seedId: string | null): string {
  if (seedId !== null) return `${CANVAS_URL_BASE}?e=${encodeURIComponent(seedId)}`
  switch (source?.source) {
    case 'element':
      return `${CANVAS_URL_BASE}?e=${encodeURIComponent(source.elementId)}`
    case 'cluster':
      return `${CANVAS_URL_BASE}?c=${encodeURIComponent(source.clusterId)}`
    case 'user':
      return `${CANVAS_URL_BASE}?u=${encodeURIComponent(source.userId)}`
    default:
      return CANVAS_URL_BASE
  }
}
