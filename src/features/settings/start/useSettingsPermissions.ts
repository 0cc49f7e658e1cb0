import {useEffect, useState} from 'react'
import {onAppStateChange} from '@/platform/device'
import {checkContacts, checkNotifications} from '@/platform/permissions'
import type {HeldPermission} from '@/platform/permissions.types'
import {getPhotoPermission, type PhotoPermission} from '@/platform/photos/photoLibrary'

export type SettingsPermissionStatus = HeldPermission | 'limited' | 'notDetermined'

type SettingsPermissions = Record<'cameraRoll' | 'contacts' | 'push', SettingsPermissionStatus>

/** What the phone lets the app do; read again on each return, as from the phone's own settings. */
export function useSettingsPermissions(): SettingsPermissions | null {
  const [permissions, setPermissions] = useState<SettingsPermissions | null>(null)

  useEffect(() => {
    let isWanted = true
    async function read() {
      const [cameraRoll, contacts, push] = await Promise.all([
        checkPhotos(),
        checkContacts(),
        checkNotifications(),
      ])
      if (isWanted) setPermissions({cameraRoll, contacts, push})
    }
    void read()
    const stopListening = onAppStateChange(isActive => isActive && void read())
    return () => {
      isWanted = false
      stopListening()
    }
  }, [])
  return permissions
}

const PHOTO_STATUS: Record<PhotoPermission, SettingsPermissionStatus> = {
  granted: 'authorized',
  limited: 'limited',
  undetermined: 'notDetermined',
  denied: 'noAccess',
}

async function checkPhotos(): Promise<SettingsPermissionStatus> {
  try {
    return PHOTO_STATUS[await getPhotoPermission()]
  } catch {
    return 'unavailable'
  }
}
