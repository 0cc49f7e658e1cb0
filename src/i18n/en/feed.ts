export const feed = {
  uploadingCount: '+{{displayCount}} uploading',
  uploadStateForElement: 'Upload {{state}} for this element',
  uploadState: {
    failed: 'failed',
    paused: 'paused',
    stopped: 'stopped',
  },
  failedElement: {
    generic: 'Import failed for\nthis element.',
    lostInSpace: 'This element\ngot lost in space.',
    privateInstagram: 'Import failed.\nThis Instagram is\nset to private.',
    restrictedInstagram: 'Import failed.\nThis Instagram is\nrestricted.',
    privatePinterest: 'Import failed.\nThis Pinterest is\nset to private.',
  },
  connectedElements_one: 'Saved {{count}} element to',
  connectedElements_other: 'Saved {{count}} elements to',
  their: 'their',
  profile: 'profile',
  publicElements: 'Public Elements',
  uploadFailedForElement: 'Upload failed for this element',
}
