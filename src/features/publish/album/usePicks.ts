import {useMemo, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {useRunOnReturn} from '@/platform/pages/useRunOnReturn'
import type {PhotoItem} from '@/platform/photos/photoLibrary'
import {useSteadyCallback} from '@/platform/useSteadyCallback'
import {useToastStore} from '@/ui/feedback'
import {MAX_IMAGES} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {type Picks, refusalOf} from './picking'
import {toPhotoItem, toPublishMedia} from './toPublishMedia'

/** What is picked in this album, in that order: the whole post, or what comes behind the rest. */
export function usePicks(isAdding: boolean) {
  const {t} = useTranslation()
  const [others] = useState(() => (isAdding ? usePublishStore.getState().draft.media : []))
  const [picked, setPicked] = useState<readonly PhotoItem[]>([])
  const picks: Picks = useMemo(() => ({others, picked}), [others, picked])

  // From the post, where the picks may have been moved or removed, and others added.
  useRunOnReturn(() => setPicked(usePublishStore.getState().draft.media.map(toPhotoItem)))

  const toggle = useSteadyCallback((item: PhotoItem) => {
    const rest = picked.filter(({id}) => id !== item.id)
    if (rest.length < picked.length) return setPicked(rest)
    const refusal = refusalOf(item, picks)
    if (!refusal) return setPicked([...picked, item])
    const text = t(`publish.album.${refusal}`, {count: MAX_IMAGES})
    useToastStore.getState().showError({text})
  })

  /** Whatever the post holds already keeps its edit. */
  function placeInPost() {
    const {draft, setMedia} = usePublishStore.getState()
    const mediumOf = (item: PhotoItem) =>
      draft.media.find(({id}) => id === item.id) ?? toPublishMedia(item)
    setMedia([...others, ...picked.map(mediumOf)])
  }

  return {picks, toggle, placeInPost}
}
