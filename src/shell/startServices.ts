import {startEndpointProbes} from '@/data/client/endpoints/mediaEndpoints'
import {keepContentFilterLoaded} from '@/data/repositories/ownContentFilter'
import {onSessionExpired} from '@/data/repositories/session/sessionExpiry'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {prewarmFeedImages} from '@/features/feeds'
import {i18n} from '@/platform/localisation'
import {loadFonts} from '@/platform/theme/fonts'
import {startSpaceBar} from '@/platform/touch-and-keys/spaceBar'
import {whenIdle} from '@/platform/whenIdle'
import {TOAST_LONG_DURATION, useToastStore} from '@/ui/feedback'
import {lendSamplePhotos} from './lendSamplePhotos'
import {keepNativeSplash} from './splash/nativeSplash'

/** What begins before the first frame and waits for nobody. */
export function startServices() {
  keepNativeSplash()
  void loadFonts()
  prewarmFeedImages(useSessionStore.getState().user?.id)
  onSessionExpired(() => {
    useToastStore
      .getState()
      .showInfo({text: i18n.t('auth.sessionExpired'), duration: TOAST_LONG_DURATION})
  })
  startEndpointProbes()
  whenIdle(keepContentFilterLoaded)
  lendSamplePhotos()
  startSpaceBar()
}
