import {Asset} from 'expo-asset'
import {Image} from 'expo-image'
import type {CSSProperties, SyntheticEvent} from 'react'
import {StyleSheet, View} from 'react-native'
import {mimeTypeOf} from '@/platform/files/mimeTypes'
import type {ImageViewComponent} from './ImageView.types'

/**
 * Grids are full of plain pictures. The library's view renders each of them three times, nothing in
 * the first frame, and leaves the browser's mark where one fails at once.
 */
export const ImageView: ImageViewComponent = function ImageView(props) {
  const {source, contentFit, blurRadius, loading = 'lazy', style, onError, ...others} = props
  if (!isPlain(others)) return <Image {...props} />

  const uri = typeof source === 'number' ? Asset.fromModule(source).uri : source?.uri
  const picture: CSSProperties = {
    ...FILLING,
    objectFit: contentFit,
    filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
  }

  function fail({currentTarget}: SyntheticEvent<HTMLImageElement>) {
    currentTarget.style.visibility = 'hidden'
    onError?.({error: `${uri} could not be shown`})
  }

  return (
    <View style={[styles.frame, style]}>
      {/* With a key, as browsers show the old picture until the new one has come. */}
      {uri &&
        (isVideo(uri) ? (
          <video key={uri} src={uri} muted playsInline preload="metadata" style={picture} />
        ) : (
          <img key={uri} src={uri} alt="" loading={loading} style={picture} onError={fail} />
        ))}
    </View>
  )
}

/** These change nothing in browsers. */
const IGNORED = ['recyclingKey', 'cachePolicy', 'autoplay']

function isPlain(properties: object) {
  return Object.entries(properties).every(([name, value]) => !value || IGNORED.includes(name))
}

/** Of which phones show the first picture. */
function isVideo(uri: string) {
  return mimeTypeOf(uri)?.startsWith('video/')
}

const FILLING = {position: 'absolute', inset: 0, width: '100%', height: '100%'} as const

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
})
