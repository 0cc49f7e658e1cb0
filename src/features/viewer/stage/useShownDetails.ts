import {useEffect, useState} from 'react'
import type {ElementDetails} from '@/data/repositories/records/elements'
import {NO_IMAGE} from '@/data/repositories/records/images'
import {repositories} from '@/data/repositories/repositories'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import type {ViewerElement} from '../opening/elementViewerStore'

/** Of every element that a page has shown since the start. */
const knownDetails = new Map<string, ElementDetails>()
onSignOut(() => knownDetails.clear())

/** The element's details; until they come, as much as its tile tells. */
export function useShownDetails(
  id: string,
  tile: ViewerElement | undefined,
): ElementDetails | null {
  const [loaded, setLoaded] = useState(() => knownDetails.get(id))
  const details = loaded?.id === id ? loaded : knownDetails.get(id)
  const isMissing = !details

  useEffect(() => {
    if (!isMissing) return
    // Without an answer the tile's picture stays.
    repositories.element.getElement(id).then(
      answer => {
        knownDetails.set(id, answer)
        setLoaded(answer)
      },
      () => {},
    )
  }, [id, isMissing])

  return details ?? (tile ? detailsOfTile(tile) : null)
}

function detailsOfTile(tile: ViewerElement): ElementDetails | null {
  const {id, image, mediaCount = 1, aspectRatio, isVideo = false, text, nsfw, aiGenerated} = tile
  if (!image || !aspectRatio) return null
  // The others leave their places free, so that nothing moves when they come.
  const images = Array.from({length: mediaCount}, (_, page) => (page === 0 ? image : NO_IMAGE))
  return {id, images, aspectRatio, isVideo, text, nsfw, aiGenerated, saved: false}
}
