export const report = {
  title: 'Report element',
  reportButton: 'Report',
  captionTitle: 'Report caption',
  captionPlaceholder: "What's incorrect about this caption?",
  reasons: {
    caption: {
      title: 'Inaccurate caption',
      description: 'Miscredited, incorrect tags',
    },
    offensive: {
      title: 'Offensive',
      description: 'Harassment, slurs, bullying',
    },
    spam: {
      title: 'Spam',
      description: 'Low quality or spam content',
    },
    violence: {
      title: 'Violence',
      description: 'Hateful, graphic, or threatening content',
    },
    nudity: {
      title: 'Nudity',
      description: 'Explicit content',
    },
  },
  confirm: {
    caption: {
      title: 'Report caption?',
      description: "We'll review the caption and take action if needed",
    },
    offensive: {
      title: 'Report as offensive?',
      description: 'Inappropriate content will be removed',
    },
    spam: {
      title: 'Report as spam?',
      description: 'Help us maintain high-quality content',
    },
    violence: {
      title: 'Report as violence?',
      description: 'Violent content will be removed',
    },
    nudity: {
      title: 'Report as inappropriate?',
      descriptionPrefix: 'Suggestive and explicit content are allowed on Tavik. To hide,',
      descriptionLink: 'adjust your Settings',
    },
    default: {
      title: 'Report content?',
      description: "We'll review this content",
    },
  },
  success: {
    title: 'Report received',
    description: 'Thanks for letting us know.',
  },
}
