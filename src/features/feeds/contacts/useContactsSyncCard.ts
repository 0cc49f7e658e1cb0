import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {dataSourceFor} from '@/platform/config'
import {openAppSettings} from '@/platform/outside/links'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {appAlert, useToastStore} from '@/ui/feedback'
import {
  type ContactsSyncFlags,
  readContactsSyncFlags,
  setContactsSyncFlag,
} from './contactsSyncFlags'
import {askForContacts, syncDeviceContactsForUser} from './syncContacts'

type ContactsSyncCardState = 'notSynced' | 'synced' | 'hidden'

/** Finds the user's friends by their address book, after asking for it. */
export function useContactsSyncCard() {
  const {t} = useTranslation()
  const userId = useCurrentUser()?.id ?? ''
  const {flags, setFlag} = useContactsSyncFlags(userId)
  const [isAsking, setIsAsking] = useState(false)
  const [isSyncing, setIsSyncing] = useState(false)
  const {run} = useOneAtATime()
  const {showToast, showSuccess, showInfo, showError} = useToastStore.getState()

  async function askAndSync() {
    if (!(await askForContacts())) {
      appAlert(t('contactsSync.permissionTitle'), t('contactsSync.permissionMessage'), [
        {text: t('common.cancel'), style: 'cancel'},
        {
          text: t('contactsSync.settingsButton'),
          onPress: () => void openAppSettings().catch(() => {}),
        },
      ])
      return
    }
    setIsSyncing(true)
    showToast({variant: 'loading', text: t('contactsSync.syncing')})
    const isDone = await syncDeviceContactsForUser(userId)
    setIsSyncing(false)
    if (!isDone) return showError({text: t('contactsSync.syncFailed')})
    setFlag('hasSynced')
    if (dataSourceFor('contacts') === 'mock') showInfo({text: t('mock.contactsSyncSimulated')})
    else showSuccess({text: t('contactsSync.syncComplete')})
  }

  return {
    cardState: cardStateOf(userId, flags),
    isSyncing,
    hideCard: () => setFlag('hasHiddenCard'),
    syncContacts: () => (flags.hasAgreed ? run(askAndSync) : setIsAsking(true)),
    disclosure: {
      open: isAsking,
      onOpenChange: setIsAsking,
      onAgree() {
        setFlag('hasAgreed')
        setIsAsking(false)
        run(askAndSync)
      },
    },
  }
}

function useContactsSyncFlags(userId: string) {
  const [held, setHeld] = useState({userId, flags: readContactsSyncFlags(userId)})
  const isOutdated = held.userId !== userId
  if (isOutdated) setHeld({userId, flags: readContactsSyncFlags(userId)})

  return {
    flags: held.flags,
    setFlag(flag: keyof ContactsSyncFlags) {
      setContactsSyncFlag(userId, flag)
      // Somebody else may have signed in while the contacts were on their way.
      setHeld(now => (now.userId === userId ? {userId, flags: {...now.flags, [flag]: true}} : now))
    },
  }
}

function cardStateOf(userId: string, flags: ContactsSyncFlags): ContactsSyncCardState {
  if (!userId || flags.hasHiddenCard) return 'hidden'
  return flags.hasSynced ? 'synced' : 'notSynced'
}
