import {startEndpointProbes} from '@/data/client/endpoints/mediaEndpoints'
import {USES_MOCK} from '@/platform/config'
import {loadFonts} from '@/platform/fonts'
import {connectMockBackend} from './connectMockBackend'
import {keepNativeSplash} from './splash/nativeSplash'

/** What begins before the first frame and waits for nobody. */
export function startServices() {
  keepNativeSplash()
  void loadFonts()
  if (USES_MOCK) connectMockBackend()
  startEndpointProbes()
}
