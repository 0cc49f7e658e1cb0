import {Image} from 'expo-image'
import {SEEDS} from '@/data/mock/seeds'

/** The first picture of the feed, and nothing else. */
export function BarePicture() {
  return <Image source={SEEDS[0]?.image} style={{width: 197, height: 274}} />
}
