import {mimeTypeOf} from '@/platform/files/mimeTypes'
import type {PhotoItem} from '@/platform/photos/photoLibrary'
import {defaultEdit, type PublishMedia} from '../publishMedia'

export function toPublishMedia(item: PhotoItem): PublishMedia {
  const {id, uri, width, height, filename, mediaType, duration} = item
  const isVideo = mediaType === 'video'
  return {
    id,
    kind: isVideo ? 'video' : 'image',
    uri,
    width,
    height,
    mimeType: mimeTypeOf(filename) ?? (isVideo ? 'video/mp4' : 'image/jpeg'),
    fileName: filename,
    fileSize: null,
    durationMs: isVideo ? Math.round(duration * 1000) : null,
    edit: defaultEdit(),
  }
}
