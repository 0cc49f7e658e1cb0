import {Image} from 'expo-image'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {SEEDS} from '@/data/mock/seeds'
import {OurGrid} from '../feed-bench/OurGrid'

/** The first picture of the feed, and nothing else. */
export function BarePicture() {
  return <Image source={SEEDS[0]?.image} style={{width: 197, height: 274}} />
}

export function BareGrid() {
  return (
    <SafeAreaProvider>
      <OurGrid />
    </SafeAreaProvider>
  )
}
