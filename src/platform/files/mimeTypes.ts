const MIME_TYPES = new Map([
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['webp', 'image/webp'],
  ['heic', 'image/heic'],
  ['heif', 'image/heif'],
  ['gif', 'image/gif'],
  ['mp4', 'video/mp4'],
  ['mov', 'video/quicktime'],
  ['m4v', 'video/x-m4v'],
  ['3gp', 'video/3gpp'],
  ['webm', 'video/webm'],
])

/** By the ending of a file's name or address. */
export function mimeTypeOf(name: string): string | undefined {
  const [path = ''] = name.split(/[?#]/)
  return MIME_TYPES.get(path.slice(path.lastIndexOf('.') + 1).toLowerCase())
}
