import {ApiError, toApiError} from '@/data/client/apiError'
import {fetchWithTimeout} from '@/data/client/endpoints/fetchWithTimeout'
import {mutateOnce, withinSession} from '@/data/client/requests'
import {isMockUpload, keepMockUpload} from '@/data/mock/uploads'
import {CreateUploadDocument} from '@/data/operations/creation'
import {readLocalFile} from '@/platform/files/localFiles'
import {mimeTypeOf} from '@/platform/files/mimeTypes'
import type {Domain} from './contracts/RepositorySet'

const DOMAINS = {ELEMENT: 'element', AVATAR: 'profile', COVER: 'profile', CHAT: 'chat'} as const
type UploadPurpose = keyof typeof DOMAINS

/**
 * Sends a local picture to the service's storage and gives the id by which changes refer to it. Those
 * changes go where the domain's data is, and so must the picture.
 */
export async function uploadImage(
  localUri: string,
  purpose: UploadPurpose,
  domain: Domain = DOMAINS[purpose],
): Promise<string> {
  const file = readLocalFile(localUri).catch(error => {
    throw new ApiError(`读不到本地文件：${messageOf(error)}`, 'network')
  })
  const {bytes, size, type} = await withinSession(file)
  const mime = guessImageMime(localUri, type)
  const input = {purpose, mime, size}
  const {media} = await mutateOnce(CreateUploadDocument, {input}, domain).catch(error => {
    throw toApiError(error)
  })
  const {uploadId, uploadUrl, method, headers} = media.createUpload
  if (isMockUpload(uploadUrl)) {
    keepMockUpload(uploadId, localUri)
    return uploadId
  }

  const request = {
    method,
    headers: Object.fromEntries(headers.map(({name, value}) => [name, value])),
    body: bytes,
  }
  const transfer = fetchWithTimeout(uploadUrl, request, timeoutFor(size)).catch(error => {
    throw new ApiError(`上传失败：${messageOf(error)}`, 'network')
  })
  const {status} = await withinSession(transfer)
  if (status < 200 || status > 299) {
    throw new ApiError(`上传失败（HTTP ${status}）`, 'http', status)
  }
  return uploadId
}

function guessImageMime(uri: string, reportedType?: string | null): string {
  if (reportedType?.startsWith('image/')) return reportedType.toLowerCase()
  const type = mimeTypeOf(uri)
  return type?.startsWith('image/') ? type : 'image/jpeg'
}

/** Longer than any upload takes that still moves: half a minute, and a second for every 32 kB. */
function timeoutFor(size: number): number {
  return 30_000 + (size / 32_000) * 1000
}

function messageOf(error: unknown): string {
  return error instanceof Error ? error.message : String(error)
}
