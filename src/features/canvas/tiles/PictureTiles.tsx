import {memo, useEffect, useState, useSyncExternalStore} from 'react'
import type {Size} from '@/platform/geometry'
import {type CameraValues, readCamera} from '../camera/useCamera'
import {useCameraSteps} from '../camera/useCameraSteps'
import type {CanvasWorld} from '../world/world'
import {CanvasTile} from './CanvasTile'
import {createTileFiller} from './createTileFiller'

/** In screen points. */
const STEP = 50

type PictureTilesProps = {
  world: CanvasWorld
  camera: CameraValues
  viewport: Size
  onReady: (elementId: string) => void
}

export const PictureTiles = memo(function PictureTiles({
  world,
  camera,
  viewport,
  onReady,
}: PictureTilesProps) {
  const [filler] = useState(() => createTileFiller({world, viewport, view: readCamera(camera)}))
  useEffect(() => filler.show(world, viewport), [filler, world, viewport])
  useCameraSteps(camera, STEP, filler.follow)
  const slots = useSyncExternalStore(filler.subscribe, filler.getSlots)

  return slots.map(({id, ...slot}) => <CanvasTile key={id} {...slot} onReady={onReady} />)
})
