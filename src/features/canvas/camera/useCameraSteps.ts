import {useAnimatedReaction} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import type {CanvasCamera} from './camera'
import {type CameraValues, readCamera} from './useCamera'

const ZOOM_STEPS = 8

/** Tells the script where the camera is, once for every `step` screen points and eighth of zoom. */
export function useCameraSteps(
  camera: CameraValues,
  step: number,
  onStep: (camera: CanvasCamera) => void,
) {
  // Another function in each render would start the reaction below anew.
  const tell = useSteadyCallback(onStep)

  useAnimatedReaction(
    () => {
      const {camX, camY, scale} = readCamera(camera)
      const zoom = Math.round(scale * ZOOM_STEPS) / ZOOM_STEPS
      const worldStep = step / zoom
      return {
        camX: Math.round(camX / worldStep) * worldStep,
        camY: Math.round(camY / worldStep) * worldStep,
        scale: zoom,
      }
    },
    (next, before) => {
      const isSame =
        next.camX === before?.camX && next.camY === before.camY && next.scale === before.scale
      if (!isSame) scheduleOnRN(tell, next)
    },
  )
}
