import {
  applyPreferredAppearance,
  getPreferredAppearance,
  initAppearanceStalenessGuard,
} from './appearance'
// Loads first, because it moves what an earlier version stored.
import '../preferences'

applyPreferredAppearance(getPreferredAppearance())
initAppearanceStalenessGuard()
