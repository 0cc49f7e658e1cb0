import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {onAppStateChange} from '@/platform/device'
import {
  type PhotoItem,
  type PhotoMediaType,
  type PhotoPage,
  queryPhotoItems,
} from '@/platform/photos/photoLibrary'

const PAGE_SIZE = 120

type Photos = {
  items: readonly PhotoItem[]
  totalCount: number
}

/** The phone's photos and videos, newest first, page by page. */
export function usePhotoPages(
  album: string | undefined,
  mediaTypes: readonly PhotoMediaType[],
  isAllowed: boolean,
) {
  const [photos, setPhotos] = useState<Photos | null>(null)
  const paging = useRef<{after?: string; hasNext: boolean; isLoading: boolean; token: number}>({
    hasNext: true,
    isLoading: false,
    token: 0,
  })

  const ask = (after?: string) =>
    queryPhotoItems({first: PAGE_SIZE, after, album, mediaTypes}).catch(() => null)

  /** Whatever was asked before counts no longer. */
  function reload(isNews: (page: PhotoPage | null) => boolean = () => true) {
    const token = ++paging.current.token
    paging.current.isLoading = true
    void ask().then(page => {
      if (token !== paging.current.token) return
      paging.current.isLoading = false
      if (!isNews(page)) return
      paging.current = {...paging.current, after: page?.endCursor, hasNext: !!page?.hasNextPage}
      setPhotos({items: page?.items ?? [], totalCount: page?.totalCount ?? 0})
    })
  }

  async function loadMore() {
    const {after, hasNext, isLoading, token} = paging.current
    if (isLoading || !hasNext) return
    paging.current.isLoading = true
    const page = await ask(after)
    if (token !== paging.current.token) return
    paging.current.isLoading = false
    // After a failure, the next scroll asks for the same page.
    if (!page) return
    paging.current = {...paging.current, after: page.endCursor, hasNext: page.hasNextPage}
    setPhotos(before => ({
      items: [...(before?.items ?? []), ...page.items],
      totalCount: page.totalCount,
    }))
  }

  const begin = useEffectEvent(() => reload())
  useEffect(() => {
    if (isAllowed) begin()
  }, [album, mediaTypes, isAllowed])

  /** The user may have taken a photo meanwhile, or let the app see others. */
  const catchUp = useEffectEvent(() => {
    reload(page => {
      if (!page) return photos === null
      const isSameStart = page.items[0]?.id === photos?.items[0]?.id
      return !isSameStart || page.totalCount !== photos?.totalCount
    })
  })
  useEffect(() => {
    if (isAllowed) return onAppStateChange(isActive => isActive && catchUp())
  }, [isAllowed])

  return {
    /** Null until the first page is there. */
    items: photos?.items ?? null,
    loadMore,
    reload: () => reload(),
  }
}
