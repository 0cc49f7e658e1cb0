import type {Image} from 'expo-image'
import {useEffect, useRef} from 'react'

/** By then the text has come to rest, and the frame with it. */
const MOTION_MS = 500

/**
 * The `ref` of a picture whose frame grows with a text that unfolds, and shrinks with it. Phones would
 * load it anew for every step of that, and so do it once, at the end.
 */
export function useSteadyPicture(isUnfolded: boolean | undefined) {
  const picture = useRef<Image>(null)
  useEffect(() => {
    const image = picture.current
    // Nobody has unfolded it yet.
    if (!image || isUnfolded === undefined) return
    image.lockResourceAsync().catch(() => {})
    const timer = setTimeout(() => {
      image
        .unlockResourceAsync()
        .then(() => image.reloadAsync())
        .catch(() => {})
    }, MOTION_MS)
    return () => clearTimeout(timer)
  }, [isUnfolded])
  return picture
}
