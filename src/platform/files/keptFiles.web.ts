import {uniqueName} from '../uniqueName'
import {fetchBlob, KEPT_FILES, KEPT_SCHEME} from './blobs'

/** Copies what would end with the page to where it outlives it. */
export async function keepFile(uri: string): Promise<string> {
  // Browsers keep things for secure pages only.
  if (!uri.startsWith('blob:') || !globalThis.caches) return uri
  const name = uniqueName('/file')
  const files = await caches.open(KEPT_FILES)
  await files.put(name, new Response(await fetchBlob(uri)))
  return KEPT_SCHEME + name
}

/** Deletes what was kept and is needed no longer. */
export async function keepOnly(uris: readonly string[]): Promise<void> {
  if (!globalThis.caches) return
  const files = await caches.open(KEPT_FILES)
  for (const request of await files.keys()) {
    if (!uris.includes(KEPT_SCHEME + new URL(request.url).pathname)) await files.delete(request)
  }
}
