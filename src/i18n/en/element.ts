export const element = {
  authorProfile: 'Uploader profile',
  mediaPages: 'Media pages',
  mediaPagePosition: 'Page {{page}} of {{count}}',
  shareVia: 'Share via',
  saveToCameraRoll: 'Save to camera roll',
  authorBadge: 'Uploader',
  savedBy: 'Saved by',
  videoNoAudio: 'This video has no audio',
  viewExplicitContent: 'View explicit content',
  saved: 'Saved',
  saveAction: 'Save',
}
