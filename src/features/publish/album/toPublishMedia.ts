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

export function toPhotoItem(medium: PublishMedia): PhotoItem {
  const {id, uri, width, height, fileName, kind, durationMs} = medium
  return {
    id,
    uri,
    width,
    height,
    filename: fileName,
    mediaType: kind === 'video' ? 'video' : 'photo',
    duration: (durationMs ?? 0) / 1000,
  }
}
