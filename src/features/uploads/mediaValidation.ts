import type {TextKey} from '@/i18n/texts'
import {mimeTypeOf} from '@/platform/files/mimeTypes'
import type {UploadMedia} from './uploadRules'

type MediaDraft = Pick<
  UploadMedia,
  'kind' | 'uri' | 'mimeType' | 'fileName' | 'fileSize' | 'durationMs'
>

/** A text of the catalogues with its values. */
type MediaValidationIssue = {key: TextKey; maxSizeMb?: number; maxDurationMin?: number}

type Translate = (key: TextKey, values: Record<string, unknown>) => string

const LIMITS = {
  image: {
    types: ['image/jpeg', 'image/png', 'image/gif', 'image/webp', 'image/heic'],
    maxSizeMb: 50,
  },
  video: {types: ['video/mp4'], maxSizeMb: 100},
}
const MAX_VIDEO_DURATION_MIN = 3
const MEGABYTE = 1_048_576

/** Null if the service takes the file. */
export function validateMediaDraftForUpload(media: MediaDraft): MediaValidationIssue | null {
  const {kind, uri, fileSize, durationMs} = media
  const {types, maxSizeMb} = LIMITS[kind]
  if (!uri) return {key: 'errors.fileNotAccessible'}
  if (!types.includes(resolveMimeType(media) ?? '')) return {key: 'errors.unsupportedFileFormat'}
  if (fileSize && fileSize > maxSizeMb * MEGABYTE) return {key: 'errors.fileTooLarge', maxSizeMb}
  if (kind === 'image') return null

  if (!Number.isFinite(durationMs)) return {key: 'errors.videoDurationUnknown'}
  const isTooLong = Number(durationMs) > MAX_VIDEO_DURATION_MIN * 60_000
  return isTooLong ? TOO_LONG : null
}

const TOO_LONG = {
  key: 'errors.videoTooLong',
  maxDurationMin: MAX_VIDEO_DURATION_MIN,
} as const

/** One message for all refused files; null if there are none. */
export function buildSkippedUploadsMessage(
  issues: readonly MediaValidationIssue[],
  t: Translate,
): string | null {
  const [first] = issues
  if (!first) return null
  const isAboutDuration = [TOO_LONG.key, 'errors.videoDurationUnknown'].includes(first.key)
  const isShared = issues.every(({key}) => key === first.key)
  if (isAboutDuration && isShared) return t(first.key, first)
  return t('toast.filesSkippedGeneric', {count: issues.length})
}

/** By what the picker says, else by the ending of the name or the address. */
export function resolveMimeType({
  mimeType = '',
  fileName = '',
  uri,
}: Pick<MediaDraft, 'mimeType' | 'fileName' | 'uri'>): string | undefined {
  const [beforeParameters = ''] = mimeType.split(';')
  const picked = beforeParameters.trim().toLowerCase()
  const saysNothing = !picked || /^(application|binary)\/octet-stream$/.test(picked)
  if (!saysNothing) return picked
  return mimeTypeOf(fileName) ?? mimeTypeOf(uri)
}
