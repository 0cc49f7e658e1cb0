import type {ComponentProps} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {ElementPicture} from './ElementPicture'

type GatedElementImageProps = ComponentProps<typeof ElementPicture> & {style: StyleProp<ViewStyle>}

/** An element's picture, clipped to the shape of its frame. */
export function GatedElementImage({element, style}: GatedElementImageProps) {
  return (
    <View style={[styles.frame, style]}>
      <ElementPicture element={element} />
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
})
