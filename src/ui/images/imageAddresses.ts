import type {ImageSource} from '@/data/repositories/records/images'

/** Every grid asks for this width, so that all of them share one cached picture. */
const MAX_THUMBNAIL_WIDTH = 600

/** The media service gives a picture in the size and format that its address asks for. */
function getScaledImageUrl(address: string, width: number, format = 'webp'): string {
  if (!address) return ''
  return `${address}${address.includes('?') ? '&' : '?'}w=${width}&format=${format}`
}

export function hasImageSizeParams(address: string): boolean {
  return /(^|[?&])[wh]=/.test(address)
}

export function gridThumbnailSource(source: ImageSource): ImageSource {
  if (typeof source === 'number') return source
  const {uri} = source
  if (!/^https?:\/\//.test(uri) || hasImageSizeParams(uri)) return source
  return {...source, uri: getScaledImageUrl(uri, MAX_THUMBNAIL_WIDTH)}
}
