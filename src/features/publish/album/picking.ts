import type {PhotoItem} from '@/platform/photos/photoLibrary'
import {MAX_IMAGES} from '../draft/publishDraft'
import type {PublishMedia} from '../publishMedia'

/** What a post will hold: its media from elsewhere, and what is picked in this album. */
export type Picks = {
  others: readonly PublishMedia[]
  picked: readonly PhotoItem[]
}

/** Next to a video, nothing else goes into a post. */
export function countPicks({others, picked}: Picks) {
  const videos =
    others.filter(({kind}) => kind === 'video').length +
    picked.filter(({mediaType}) => mediaType === 'video').length
  return {imageCount: others.length + picked.length - videos, hasVideo: videos > 0}
}

type Refusal = 'alreadyAdded' | 'videoAlone' | 'maxImages'

/** Why the item cannot be picked as well; null if it can. */
export function refusalOf({id, mediaType}: PhotoItem, picks: Picks): Refusal | null {
  const {imageCount, hasVideo} = countPicks(picks)
  if (picks.others.some(medium => medium.id === id)) return 'alreadyAdded'
  if (hasVideo || (mediaType === 'video' && imageCount > 0)) return 'videoAlone'
  return mediaType === 'photo' && imageCount >= MAX_IMAGES ? 'maxImages' : null
}

export function durationText(seconds: number): string {
  const whole = Math.max(Math.round(seconds), 0)
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`
}
