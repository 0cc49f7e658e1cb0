import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {Size} from '@/platform/geometry'
import type {WorkingImage} from '@/platform/photos/workingCopy'
import type {MediaEdit} from '../publishMedia'
import type {PhotoCrop} from './cropRatios'
import {CropView} from './CropView'
import {Preview} from './Preview'

type EditStageProps = {
  photo: WorkingImage | null
  edit: MediaEdit
  isCropping: boolean
  onCrop: (crop: PhotoCrop) => void
}

/** The photo, as large as the rest of the screen allows. */
export function EditStage({photo, edit, isCropping, onCrop}: EditStageProps) {
  const [area, setArea] = useState<Size>({width: 0, height: 0})
  const isReady = photo !== null && area.width > 0

  return (
    <View
      testID="photo-stage"
      style={styles.stage}
      onLayout={({nativeEvent: {layout}}) => setArea({width: layout.width, height: layout.height})}
    >
      {isReady && isCropping && (
        <CropView photo={photo} crop={edit.crop} area={area} onCrop={onCrop} />
      )}
      {isReady && !isCropping && <Preview photo={photo} edit={edit} area={area} />}
    </View>
  )
}

const styles = StyleSheet.create({
  stage: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    margin: 12,
    marginTop: 30,
  },
})
