import type {ServerResponse} from 'node:http'
import {idsOf, textOf, type Variables} from '@/data/mock/paging'
import {keepMockUpload} from '@/data/mock/uploads'
import {isRecord} from '@/platform/isRecord'
import {aspectRatioOf} from './aspectRatio'

type Upload = {
  mime: string
  size: number
  expiresAt: number
  bytes?: Buffer
  /** What was made of it. */
  use?: string
}

/** Slots that wait for their bytes, and the files that came. */
export function createUploads() {
  const uploads = new Map<string, Upload>()

  return {
    open(id: string, slot: Pick<Upload, 'mime' | 'size' | 'expiresAt'>) {
      uploads.set(id, slot)
    },

    /** Takes exactly what was announced, once. */
    accept(id: string, mime: string | undefined, bytes: Buffer, origin: string): number {
      const upload = uploads.get(id)
      if (!upload) return 404
      if (upload.bytes) return 409
      if (upload.expiresAt < Date.now()) return 403
      if (mime !== upload.mime || bytes.length !== upload.size) return 400
      upload.bytes = bytes
      const ending = mime === 'video/mp4' ? '.mp4' : ''
      keepMockUpload(id, `${origin}/media/uploads/${id}${ending}`, aspectRatioOf(bytes))
      return 204
    },

    /** A change asked for once more, after a lost answer, finds its uploads; any other does not. */
    spend(operation: string, variables: Variables) {
      const makesElements = operation.startsWith('CreateElement')
      const use = makesElements ? 'element' : JSON.stringify([operation, variables])
      const named = uploadIdsIn(variables).map(id => uploads.get(id))
      if (named.some(upload => !upload?.bytes)) throw new UploadRefusal('NOT_FOUND')
      if (named.some(upload => upload?.use && upload.use !== use)) {
        throw new UploadRefusal('BAD_USER_INPUT')
      }
      for (const upload of named) if (upload) upload.use = use
    },

    send(name: string, response: ServerResponse) {
      const upload = uploads.get(name.replace('.mp4', ''))
      if (!upload?.bytes) return void response.writeHead(404).end()
      response.writeHead(200, {'Content-Type': upload.mime}).end(upload.bytes)
    },
  }
}

export type Uploads = ReturnType<typeof createUploads>

class UploadRefusal extends Error {
  constructor(readonly code: 'NOT_FOUND' | 'BAD_USER_INPUT') {
    super(code === 'NOT_FOUND' ? 'No such upload' : 'This upload was used for something else')
  }
}

/** `uploadId`, `uploadIds`, `coverUploadId` … wherever they stand. */
function uploadIdsIn(variables: Variables): string[] {
  return Object.entries(variables).flatMap(([name, value]) => {
    if (isRecord(value)) return uploadIdsIn(value)
    if (!/uploadIds?$/i.test(name)) return []
    return Array.isArray(value) ? idsOf(value) : [textOf(value)].filter(Boolean)
  })
}
