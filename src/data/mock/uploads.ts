import {newId} from './ids'

const ADDRESS = 'mock-upload://'
const pictures = new Map<string, string>()

/** A place for a picture that never leaves the device. */
export function createMockUpload() {
  const uploadId = newId('upl_')
  const expiresAt = new Date(Date.now() + 3_600_000).toISOString()
  return {uploadId, uploadUrl: ADDRESS + uploadId, method: 'PUT', headers: [], expiresAt}
}

export function isMockUpload(uploadUrl: string): boolean {
  return uploadUrl.startsWith(ADDRESS)
}

/** Whatever names the upload from now on shows this picture. */
export function keepMockUpload(uploadId: string, imageUri: string) {
  pictures.set(uploadId, imageUri)
}

export function mockUploadUri(uploadId: unknown): string | null {
  return typeof uploadId === 'string' ? (pictures.get(uploadId) ?? null) : null
}
