import {useEffect, useEffectEvent, useState} from 'react'
import {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import type {Size} from '@/platform/geometry'
import {INITIAL_SCALE, viewportRect} from './camera/camera'
import {ENTRY_ZOOM, REVEAL} from './camera/motion'
import {type CameraValues, readCamera} from './camera/useCamera'
import {createReadyPictures} from './readyPictures'
import {type CanvasWorld, instancesWithin} from './world/world'

const REVEAL_BLUR = 24
/** So long does the canvas wait for its pictures at most. */
const PATIENCE_MS = 2500

type Scene = {world: CanvasWorld; camera: CameraValues; viewport: Size}

/** The canvas shows, out of a blur, once all pictures in view are there. */
export function useReveal(
  {world, camera, viewport}: Scene,
  {zoomsIn, onAppear}: {zoomsIn: boolean; onAppear?: () => void},
) {
  const progress = useSharedValue(0)
  const [stage, setStage] = useState<'waiting' | 'appearing' | 'shown'>('waiting')
  const isWaiting = stage === 'waiting'
  const [pictures] = useState(createReadyPictures)

  // Other elements have come first. The camera turns to them already, and all shows at once.
  const [firstLayout] = useState(world.layout)
  const isOvertaken = zoomsIn && world.layout !== firstLayout

  const appear = useEffectEvent(() => {
    if (!isWaiting) return
    setStage('appearing')
    onAppear?.()
    if (zoomsIn && !isOvertaken) camera.scale.set(withTiming(INITIAL_SCALE, ENTRY_ZOOM))
    progress.set(
      withTiming(1, isOvertaken ? {duration: 0} : REVEAL, finished => {
        'worklet'
        if (finished) scheduleOnRN(setStage, 'shown')
      }),
    )
  })
  const appearWhenReady = useEffectEvent(() => {
    const inView = instancesWithin(world, viewportRect(readCamera(camera), viewport))
    const isReady = inView.every(({element}) => pictures.has(element.id))
    if (isReady || isOvertaken) appear()
  })
  useEffect(() => {
    if (isWaiting) return pictures.subscribe(() => appearWhenReady())
  }, [isWaiting, pictures, world])
  useEffect(() => {
    const timer = setTimeout(() => appear(), PATIENCE_MS)
    return () => clearTimeout(timer)
  }, [])

  const fadeStyle = useAnimatedStyle(() => ({opacity: Math.min(3 * progress.get(), 1)}))
  const blurStyle = useAnimatedStyle(() => ({
    filter: [{blur: REVEAL_BLUR * (1 - progress.get())}],
  }))
  return {
    revealStyle: stage === 'shown' ? null : [fadeStyle, blurStyle],
    pictures,
  }
}
