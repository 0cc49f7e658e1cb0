import {useEffect, useEffectEvent} from 'react'
import type {InteractionSource} from '@/data/repositories/interactionSource'
import {onAppStateChange} from '@/platform/device'
import type {Size} from '@/platform/geometry'
import {queueImpressions} from '@/ui/impressions'
import {viewportRect} from '../camera/camera'
import {type CameraValues, readCamera} from '../camera/useCamera'
import {type CanvasWorld, instancesWithin} from '../world/world'
import {NOTHING_SEEN, sampleView} from './sampleView'

const LOOK_EVERY_MS = 500

export type CanvasImpressions = {
  /** Only while the canvas is shown to the user. */
  enabled: boolean
  source: InteractionSource
  contextId: string | null
}

export function useCanvasImpressionTracking(
  {enabled, source, contextId}: CanvasImpressions,
  {world, camera, viewport}: {world: CanvasWorld; camera: CameraValues; viewport: Size},
) {
  const look = useEffectEvent((before: typeof NOTHING_SEEN) => {
    const rect = viewportRect(readCamera(camera), viewport)
    const {seen, sample} = sampleView(instancesWithin(world, rect), rect, Date.now(), before)
    queueImpressions(
      seen.map(({elementId, ...record}) => ({
        targetType: 'ELEMENT',
        targetId: elementId,
        userInteractionSource: source,
        contextId,
        ...record,
      })),
    )
    return sample
  })

  useEffect(() => {
    if (!enabled) return
    let last = NOTHING_SEEN
    const timer = setInterval(() => {
      last = look(last)
    }, LOOK_EVERY_MS)
    const stopListening = onAppStateChange(isActive => {
      if (!isActive) last = NOTHING_SEEN
    })
    return () => {
      clearInterval(timer)
      stopListening()
    }
  }, [enabled, source, contextId])
}
