import {startEndpointProbes} from '@/data/client/endpoints/mediaEndpoints'
import {setMockBackend} from '@/data/client/mockBackend'
import {mockBackend} from '@/data/mock/mockBackend'
import {USES_MOCK} from '@/platform/config'
import {loadFonts} from '@/platform/fonts'
import {keepNativeSplash} from './splash/nativeSplash'

/** What begins before the first frame and waits for nobody. */
export function startServices() {
  keepNativeSplash()
  void loadFonts()
  if (USES_MOCK) setMockBackend(mockBackend)
  startEndpointProbes()
}
