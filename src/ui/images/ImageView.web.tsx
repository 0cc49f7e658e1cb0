import {Asset} from 'expo-asset'
import {Image, type ImageProps} from 'expo-image'
import {type CSSProperties, type SyntheticEvent, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {mimeTypeOf} from '@/platform/files/mimeTypes'
import type {ImageViewComponent} from './ImageView.types'

/**
 * Grids are full of plain pictures. The library's view renders each of them three times, nothing in
 * the first frame, and leaves the browser's mark where one fails at once.
 */
export const ImageView: ImageViewComponent = function ImageView(props) {
  const {
    source,
    contentFit,
    blurRadius,
    loading = 'lazy',
    transition,
    style,
    onError,
    ...others
  } = props
  const uri = typeof source === 'number' ? Asset.fromModule(source).uri : source?.uri
  const [wasThere] = useState(() => skipsWhatIsThere(transition) && isThere(uri))
  if ((transition && !wasThere) || !isPlain(others)) return <Image {...props} />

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
const IGNORED = ['recyclingKey', 'cachePolicy', 'autoplay', 'ref']

function isPlain(properties: object) {
  return Object.entries(properties).every(([name, value]) => !value || IGNORED.includes(name))
}

/** The library's view heeds this on phones only. */
function skipsWhatIsThere(transition: ImageProps['transition']) {
  return typeof transition === 'object' && transition?.skipOnCacheHit === 'all'
}

function isThere(uri: string | undefined) {
  if (!uri) return false
  const picture = document.createElement('img')
  picture.src = uri
  return picture.complete
}

/** Of which phones show the first picture. */
function isVideo(uri: string) {
  return mimeTypeOf(uri.slice(uri.indexOf('#') + 1))?.startsWith('video/')
}

const FILLING = {position: 'absolute', inset: 0, width: '100%', height: '100%'} as const

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
})
