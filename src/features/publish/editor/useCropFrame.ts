import {useLayoutEffect} from 'react'
import {usePanGesture} from 'react-native-gesture-handler'
import {useAnimatedStyle, useSharedValue} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import type {Size} from '@/platform/geometry'
import {draggedFrame, framePlace, type Place} from './cropFrame'
import type {PhotoCrop} from './cropRatios'

type CropFrameOptions = {
  crop: PhotoCrop
  /** As shown, in points. */
  photo: Size
  onCrop: (crop: PhotoCrop) => void
}

/** A finger slides the frame over the photo; the new crop is told when it lifts. */
export function useCropFrame({crop, photo, onCrop}: CropFrameOptions) {
  const {width, height} = photo
  const start = useSharedValue<Place>({left: 0, top: 0})
  // The only truth about the place: were it handed back to the layout after a drag, the frame
  // would jump for a moment.
  const place = useSharedValue(framePlace(crop, photo))
  useLayoutEffect(() => place.set(framePlace(crop, {width, height})), [place, crop, width, height])

  const gesture = usePanGesture({
    minDistance: 0,
    onActivate() {
      start.set(place.get())
    },
    onUpdate(event) {
      place.set(draggedFrame(start.get(), event, photo, crop))
    },
    onDeactivate() {
      const {left, top} = place.get()
      scheduleOnRN(onCrop, {...crop, x: left / width, y: top / height})
    },
  })

  const frameStyle = useAnimatedStyle(() => {
    const {left, top} = place.get()
    return {transform: [{translateX: left}, {translateY: top}]}
  })

  return {gesture, frameStyle}
}
