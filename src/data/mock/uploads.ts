import {newId} from './ids'

const ADDRESS = 'mock-upload://'

type Upload = {uri: string; aspectRatio: number; isVideo: boolean}

const videoIds = new Set<string>()
const uploads = new Map<string, Upload>()

/** A place for a picture or video that never leaves the device. */
export function createMockUpload(mime = '') {
  const uploadId = newId('upl_')
  if (mime.startsWith('video/')) videoIds.add(uploadId)
  const expiresAt = new Date(Date.now() + 3_600_000).toISOString()
  return {uploadId, uploadUrl: ADDRESS + uploadId, method: 'PUT', headers: [], expiresAt}
}

export function isMockUpload(uploadUrl: string): boolean {
  return uploadUrl.startsWith(ADDRESS)
}

/** Whatever names the upload from now on shows what lies at this address. */
export function keepMockUpload(uploadId: string, uri: string, aspectRatio = 1) {
  uploads.set(uploadId, {uri, aspectRatio, isVideo: videoIds.has(uploadId)})
}

export function mockUpload(uploadId: unknown): Upload | undefined {
  return typeof uploadId === 'string' ? uploads.get(uploadId) : undefined
}

export function mockUploadUri(uploadId: unknown): string | null {
  return mockUpload(uploadId)?.uri ?? null
}
