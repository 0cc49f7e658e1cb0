import {withinSession} from '@/data/client/requests'
import type {PostPayload} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {
  buildSkippedUploadsMessage,
  enqueueMediaUploads,
  type UploadMedia,
  validateMediaDraftForUpload,
} from '@/features/uploads'
import type {TextKey} from '@/i18n/texts'
import {dataSourceFor} from '@/platform/config'
import type {PublishDraft} from '../draft/publishDraft'
import {renderEditedImage} from '../editor/renderEditedImage'
import {postOptionsPayload} from '../options/postOptionsValue'

type Translate = (key: TextKey, values: Record<string, unknown>) => string

const NOT_ACCESSIBLE = {key: 'errors.fileNotAccessible'} as const

/** Files that are on their way already, with an earlier post, are skipped. */
type Outcome = {refusal: string} | {refusal: null; skippedCount: number}

/** All of the post goes, or nothing does: then it fails, or tells why the files are refused. */
export async function sendPost(draft: PublishDraft, t: Translate): Promise<Outcome> {
  const {kind, target, note, url} = draft
  const post: PostPayload = {
    title: draft.title.trim() || null,
    body: draft.body.trim() || null,
    ...postOptionsPayload(draft),
  }
  if (kind === 'media') return sendMedia(draft, post, t)

  const item = kind === 'note' ? ({kind, text: note} as const) : ({kind: 'url', url} as const)
  await repositories.element.create(target, [{...item, post}])
  return {refusal: null, skippedCount: 0}
}

async function sendMedia({media, target}: PublishDraft, post: PostPayload, t: Translate) {
  const files: Required<UploadMedia>[] = []
  // One after the other, as a phone has no room for more.
  for (const medium of media) {
    const {id, kind, durationMs} = medium
    files.push({...(await withinSession(renderEditedImage(medium))), id, kind, durationMs})
  }
  const refusal = refusalOf(files, t)
  if (refusal) return {refusal}

  const userId = useSessionStore.getState().user?.id
  if (userId && dataSourceFor('element') === 'api') {
    const clusterId = target.type === 'cluster' ? target.clusterId : null
    const count = await enqueueMediaUploads({userId, clusterId, media: files, post})
    if (count === 0) throw new Error('Nothing could be queued')
    return {refusal: null, skippedCount: files.length - count}
  }
  const items = files.map(({kind, uri, width, height}) => {
    return {kind: 'media', uri, width, height, isVideo: kind === 'video', post} as const
  })
  await repositories.element.create(target, items)
  return {refusal: null, skippedCount: 0}
}

function refusalOf(files: readonly UploadMedia[], t: Translate): string | null {
  // A photo may have been deleted since it was picked, or since its draft was saved.
  const issueOf = (file: UploadMedia) =>
    file.fileSize ? validateMediaDraftForUpload(file) : NOT_ACCESSIBLE
  const issues = files.flatMap(file => issueOf(file) ?? [])
  const [first] = issues
  // The shared message speaks of skipped files, which is for when the others go.
  const isOneReason = first && issues.every(({key}) => key === first.key)
  return isOneReason ? t(first.key, first) : buildSkippedUploadsMessage(issues, t)
}
