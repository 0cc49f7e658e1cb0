export type SensitiveContent = {
  nsfw?: 'SUGGESTIVE' | 'EXPLICIT'
  aiGenerated?: true
}

/**
 * A picture by its address, or by the number of one that ships with the app. Covers tell what they show;
 * for other pictures, the element does.
 */
export type ImageSource = ({uri: string} & SensitiveContent) | number

/** Stands where a record needs a picture and there is none. */
export const NO_IMAGE: ImageSource = {uri: ''}

export function isImage(image: ImageSource): boolean {
  return typeof image === 'number' || image.uri !== ''
}
