import {useEffect, useState} from 'react'
import {onAppStateChange} from '@/platform/device'
import {
  getPhotoPermission,
  type PhotoPermission,
  requestPhotoPermission,
} from '@/platform/photos/photoLibrary'

/** Asks for access once, and looks again when the user returns, as from the phone's settings. */
export function usePhotoAccess(): PhotoPermission {
  const [access, setAccess] = useState<PhotoPermission>('undetermined')

  useEffect(() => {
    let isWanted = true
    async function take(answer: Promise<PhotoPermission>) {
      const permission = await answer.catch((): PhotoPermission => 'denied')
      if (isWanted && permission !== 'undetermined') setAccess(permission)
    }
    void take(askIfNeeded())
    const stopListening = onAppStateChange(isActive => isActive && void take(getPhotoPermission()))
    return () => {
      isWanted = false
      stopListening()
    }
  }, [])
  return access
}

/** Asked again, some phones would have the user choose photos anew each time. */
async function askIfNeeded(): Promise<PhotoPermission> {
  const held = await getPhotoPermission()
  return held === 'granted' || held === 'limited' ? held : requestPhotoPermission()
}
