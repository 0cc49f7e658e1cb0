import {hide, preventAutoHideAsync} from 'expo-splash-screen'

let isHidden = false

/** The system's own splash stays until the app's splash is drawn in its place. */
export function keepNativeSplash() {
  preventAutoHideAsync().catch(() => {})
}

export function hideNativeSplash() {
  if (isHidden) return
  isHidden = true
  try {
    hide()
  } catch {
    // It is gone already.
  }
}
