/** A picture by its address, or by the number of one that ships with the app. */
export type ImageSource = {uri: string} | number

/** Stands where a record needs a picture and there is none. */
export const NO_IMAGE: ImageSource = {uri: ''}

export function isImage(image: ImageSource): boolean {
  return typeof image === 'number' || image.uri !== ''
}
