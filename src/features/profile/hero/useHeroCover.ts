import {useMemo} from 'react'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {type ImageSource, isImage, NO_IMAGE} from '@/data/repositories/records/images'
import type {ProfileHeroZoom} from '@/platform/pages/routeParams'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import {useProfileCover} from '../profileCover'

type HeroCover = {
  zoom: ProfileHeroZoom | undefined
  ownerId: string | undefined
  elements: readonly ElementTileItem[]
}

/** The card's own picture; without one, what the user chose as cover, or the first of the works. */
export function useHeroCover({zoom, ownerId, elements}: HeroCover): ImageSource {
  const ofCard = zoom && isImage(zoom.cover) ? zoom.cover : null
  const {cover, refresh} = useProfileCover({
    userId: ownerId,
    enabled: zoom !== undefined && !ofCard,
  })
  useRunOnReturn(refresh)
  const firstPicture = elements[0]?.image
  return useMemo(() => ofCard ?? cover ?? firstPicture ?? NO_IMAGE, [ofCard, cover, firstPicture])
}
