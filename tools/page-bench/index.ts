import '@/platform/localisation'
import {registerRootComponent} from 'expo'

/** Each loads only its own part of the bundle. */
const benches = {
  canvas: () => import('./canvas/CanvasBench'),
  feed: () => import('./feed/FeedBench'),
  thread: () => import('./thread/ThreadBench'),
  viewer: () => import('./viewer/ViewerBench'),
}

const address = new URLSearchParams(window.location.search)
const bench = address.get('bench') as keyof typeof benches
void benches[bench]().then(({Bench}) =>
  registerRootComponent(() => Bench({shown: address.get('show')})),
)
