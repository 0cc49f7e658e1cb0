import {useEffect} from 'react'
import type {ElementDetails} from '@/data/repositories/records/elements'
import {NO_IMAGE} from '@/data/repositories/records/images'
import type {ViewerElement} from '@/ui/opening'
import {readElementDetails, useElementDetails} from './elementDetails'

/** The element's details; until they come, as much as its tile tells. */
export function useShownDetails(
  id: string,
  tile: ViewerElement | undefined,
): ElementDetails | null {
  const details = useElementDetails(id)
  const isMissing = !details

  useEffect(() => {
    // Without an answer the tile's picture stays.
    if (isMissing) readElementDetails(id).catch(() => {})
  }, [id, isMissing])

  return details ?? (tile ? detailsOfTile(tile) : null)
}

/** Null for an element that no list has shown. */
export function detailsOfTile(tile: ViewerElement): ElementDetails | null {
  const {id, image, mediaCount = 1, aspectRatio, isVideo = false, text, nsfw, aiGenerated} = tile
  if (!image || !aspectRatio) return null
  // The others leave their places free, so that nothing moves when they come.
  const images = Array.from({length: mediaCount}, (_, page) => (page === 0 ? image : NO_IMAGE))
  return {id, images, aspectRatio, isVideo, text, nsfw, aiGenerated, saved: false}
}
