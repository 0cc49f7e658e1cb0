import {StyleSheet, View} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import {fitInto, type Size} from '@/platform/geometry'
import type {WorkingImage} from '@/platform/photos/workingCopy'
import {AppImage} from '@/ui/images'
import type {PhotoCrop} from './cropRatios'
import {useCropFrame} from './useCropFrame'

type CropViewProps = {
  photo: WorkingImage
  crop: PhotoCrop
  area: Size
  onCrop: (crop: PhotoCrop) => void
}

/** The whole photo, dark outside a frame that a finger moves. */
export function CropView({photo, crop, area, onCrop}: CropViewProps) {
  const shown = fitInto(area, photo)
  return (
    <View style={[styles.photo, shown]}>
      <AppImage source={photo.uri} style={StyleSheet.absoluteFill} />
      {/* A new shape begins in its own place. */}
      <CropFrame key={crop.ratio} crop={crop} photo={shown} onCrop={onCrop} />
    </View>
  )
}

type CropFrameProps = Pick<CropViewProps, 'crop' | 'onCrop'> & {photo: Size}

function CropFrame({crop, photo, onCrop}: CropFrameProps) {
  const {gesture, frameStyle} = useCropFrame({crop, photo, onCrop})
  // One border darkens all the rest, so that a single view has to move. Phones darken its corners
  // twice, but these lie outside the photo, as every crop spans it one way.
  const shade = Math.max(photo.width, photo.height)
  const shadeStyle = {
    left: -shade,
    top: -shade,
    width: crop.w * photo.width + 2 * shade,
    height: crop.h * photo.height + 2 * shade,
    borderWidth: shade,
  }
  return (
    <Animated.View style={[styles.shade, shadeStyle, frameStyle]}>
      <GestureDetector gesture={gesture}>
        <View style={styles.frame} />
      </GestureDetector>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  photo: {overflow: 'hidden'},
  shade: {position: 'absolute', borderColor: 'rgba(0, 0, 0, 0.5)', pointerEvents: 'box-none'},
  frame: {flex: 1, borderWidth: 1.5, borderColor: 'white'},
})
