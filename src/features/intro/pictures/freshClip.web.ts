import {Asset} from 'expo-asset'
import type {ImageSource} from '@/data/repositories/records/images'

let showings = 0

/** Browsers play an address only once, and then show its last frame: every showing gets its own. */
export function freshClip(clip: ImageSource): ImageSource {
  const {uri} = typeof clip === 'number' ? Asset.fromModule(clip) : clip
  const address = new URL(uri, window.location.href)
  address.searchParams.set('showing', `${++showings}`)
  return {uri: address.href}
}
