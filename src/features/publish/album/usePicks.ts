import {useMemo, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {PhotoItem} from '@/platform/photos/photoLibrary'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {useToastStore} from '@/ui/feedback'
import {MAX_IMAGES} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {type Picks, refusalOf} from './picking'
import {toPublishMedia} from './toPublishMedia'

/** What is picked in this album, in that order, and how it comes into the post. */
export function usePicks() {
  const {t} = useTranslation()
  const media = usePublishStore(({draft}) => draft.media)
  const [picked, setPicked] = useState<readonly PhotoItem[]>([])
  // The post may hold more by the time that the user comes back, from an album opened later.
  const [placedIds, setPlacedIds] = useState<readonly string[]>([])
  const picks: Picks = useMemo(
    () => ({others: media.filter(({id}) => !placedIds.includes(id)), picked}),
    [media, placedIds, picked],
  )

  const toggle = useSteadyCallback((item: PhotoItem) => {
    const others = picked.filter(({id}) => id !== item.id)
    if (others.length < picked.length) return setPicked(others)
    const refusal = refusalOf(item, picks)
    if (!refusal) return setPicked([...picked, item])
    const text = t(`publish.album.${refusal}`, {count: MAX_IMAGES})
    useToastStore.getState().showError({text})
  })

  /** Whatever the post holds already keeps its edit. */
  function placeInPost() {
    const chosen = picked.map(item => media.find(({id}) => id === item.id) ?? toPublishMedia(item))
    setPlacedIds(picked.map(({id}) => id))
    return {chosen, others: picks.others}
  }

  return {picks, toggle, placeInPost}
}
