import {Directory, File, Paths} from 'expo-file-system'
import {uniqueName} from '../uniqueName'

const keptFiles = () => new Directory(Paths.document, 'kept-files')

/** Copies a file out of the cache, which phones empty as they like. Others stay where they are. */
export async function keepFile(uri: string): Promise<string> {
  if (!uri.startsWith(Paths.cache.uri)) return uri
  const folder = keptFiles()
  folder.create({intermediates: true, idempotent: true})
  const file = new File(uri)
  const copy = new File(folder, uniqueName('file') + file.extension)
  await file.copy(copy)
  return copy.uri
}

/** Deletes what was kept and is needed no longer. */
export async function keepOnly(uris: readonly string[]): Promise<void> {
  const folder = keptFiles()
  if (!folder.exists) return
  // One file may have several addresses, such as file:/ and file:///.
  const names = new Set(uris.map(uri => uri.slice(uri.lastIndexOf('/') + 1)))
  for (const file of folder.list()) if (!names.has(file.name)) file.delete()
}
