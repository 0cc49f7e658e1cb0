import {loadFonts} from '@/platform/fonts'
import {keepNativeSplash} from './splash/nativeSplash'

/** What begins before the first frame and waits for nobody. */
export function startServices() {
  keepNativeSplash()
  void loadFonts()
}
