import '@/platform/localisation'
import '@/shell/listeners'
import {registerRootComponent} from 'expo'
import {lazy} from 'react'

/** Each loads only its own part of the bundle. */
const benches = {
  canvas: () => import('./canvas/CanvasBench'),
  feed: () => import('./feed/FeedBench'),
  thread: () => import('./thread/ThreadBench'),
  viewer: () => import('./viewer/ViewerBench'),
}

const address = new URLSearchParams(window.location.search)
const WantedBench = lazy(async () => {
  const {Bench} = await benches[address.get('bench') as keyof typeof benches]()
  return {default: Bench}
})
registerRootComponent(() => <WantedBench shown={address.get('show')} />)
