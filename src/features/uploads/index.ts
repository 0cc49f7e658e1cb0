export {buildSkippedUploadsMessage, validateMediaDraftForUpload} from './mediaValidation'
export {UploadFeedStateTile} from './UploadFeedStateTile'
export {enqueueMediaUploads, useReattachMediaUploads} from './uploadQueue'
export {
  useLatestCompletedUpload,
  useLatestUploadAnywhere,
  useRunAfterUploads,
} from './uploadRecords'
export type {UploadMedia, UploadScope} from './uploadRules'
export {isUploadPlaceholderItem, useUploadGrid} from './useUploadGrid'
