import {useEffect, useState} from 'react'
import {onAppStateChange} from '@/platform/device'
import {
  getPhotoAlbums,
  type PhotoAlbum,
  type PhotoMediaType,
  queryPhotoItems,
} from '@/platform/photos/photoLibrary'

export type AlbumEntry = {
  id: string
  title: string
  /** Only what is of the wanted kind. */
  count: number
  cover: string | null
}

/** The albums with something of that kind, the fullest first. */
export function useAlbums(mediaTypes: readonly PhotoMediaType[], isAllowed: boolean) {
  const [albums, setAlbums] = useState<readonly AlbumEntry[]>([])

  useEffect(() => {
    if (!isAllowed) return
    let newest = 0
    function read() {
      const attempt = ++newest
      const take = (entries: readonly AlbumEntry[]) => attempt === newest && setAlbums(entries)
      readAlbums(mediaTypes).then(take, () => take([]))
    }
    read()
    // The user may have taken a photo meanwhile, or let the app see others.
    const stopListening = onAppStateChange(isActive => isActive && read())
    return () => {
      newest = 0
      stopListening()
    }
  }, [mediaTypes, isAllowed])
  return albums
}

async function readAlbums(mediaTypes: readonly PhotoMediaType[]): Promise<AlbumEntry[]> {
  const albums = await getPhotoAlbums()
  const filled = albums.filter(({assetCount}) => assetCount > 0)
  const entries = await Promise.all(filled.map(album => readAlbum(album, mediaTypes)))
  return entries.filter(({count}) => count > 0).sort((one, other) => other.count - one.count)
}

async function readAlbum(
  {id, title, assetCount}: PhotoAlbum,
  mediaTypes: readonly PhotoMediaType[],
): Promise<AlbumEntry> {
  try {
    const query = {first: 1, album: id, mediaTypes}
    const {items, totalCount} = await queryPhotoItems(query)
    return {id, title, count: totalCount, cover: items[0]?.uri ?? null}
  } catch {
    return {id, title, count: assetCount, cover: null}
  }
}
