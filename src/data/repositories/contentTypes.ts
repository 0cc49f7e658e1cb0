/** What a search for elements can be narrowed to, as the service names it. */
export const CONTENT_TYPES = {
  all: undefined,
  images: 'IMAGE',
  videos: 'VIDEO',
  urls: 'LINK',
  notes: 'NOTE',
} as const
