import type {SkImage} from '@shopify/react-native-skia'
import {useEffect, useMemo, useState} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {ImageSource} from '@/data/repositories/records/images'
import {decodePicture} from '@/ui/drawing/decodePicture'
import {disposeLater} from './disposeLater'
import {atCurrentOrigin, cardSources, type PictureSource} from './sources'

/** Null until every picture has arrived or failed; failed ones are left out. */
export function useShareCardImages(
  elements: readonly ElementTileItem[],
  ownerAvatar: ImageSource | null,
) {
  const [pictures, setPictures] = useState<(SkImage | null)[] | null>(null)
  // As a text, since a grid that refreshes hands over a new list of the same pictures.
  const sources = JSON.stringify([ownerAvatar, ...cardSources(elements)])

  useEffect(() => {
    let isWanted = true
    const wanted: (PictureSource | null)[] = JSON.parse(sources)
    void Promise.all(wanted.map(decode)).then(decoded => {
      if (isWanted) setPictures(decoded)
      else disposeLater(decoded)
    })
    return () => {
      isWanted = false
    }
  }, [sources])

  // The cards draw the old pictures until the new ones are there.
  useEffect(() => () => disposeLater(pictures ?? []), [pictures])

  return useMemo(() => {
    if (!pictures) return null
    const [avatarImage = null, ...images] = pictures
    return {avatarImage, images: images.filter(image => image !== null)}
  }, [pictures])
}

async function decode(source: PictureSource | null): Promise<SkImage | null> {
  if (source === null) return null
  return decodePicture(atCurrentOrigin(source)).catch(() => null)
}
