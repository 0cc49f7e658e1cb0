import {Image, type ImageContentFit, type ImageProps} from 'expo-image'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import type {ImageSource} from '@/data/repositories/records/images'
import {isBlurHash} from '@/platform/pictures/blurHash'

type GatedElementImageProps = {
  source: ImageSource
  /** A BlurHash, or another source. */
  placeholder?: ImageProps['placeholder']
  contentFit?: ImageContentFit
  transition?: number
  style?: StyleProp<ViewStyle>
}

/** A picture clipped to the shape of its frame. */
export function GatedElementImage({
  source,
  placeholder,
  contentFit = 'cover',
  transition,
  style,
}: GatedElementImageProps) {
  return (
    <View style={[styles.frame, style]}>
      <Image
        source={source}
        placeholder={typeof placeholder === 'string' ? blurHashSource(placeholder) : placeholder}
        contentFit={contentFit}
        transition={transition}
        style={styles.picture}
      />
    </View>
  )
}

/** The image view would take a bare text for an address. */
function blurHashSource(blurhash: string) {
  return isBlurHash(blurhash) ? {blurhash} : null
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  picture: {width: '100%', height: '100%'},
})
