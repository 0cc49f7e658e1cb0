import type {ImageSource} from '@/data/repositories/records/images'

/** The clip, to be played from its start. */
export function freshClip(clip: ImageSource): ImageSource {
  return clip
}
