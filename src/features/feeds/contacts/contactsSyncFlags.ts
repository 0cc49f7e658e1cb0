import {getStorage} from '@/platform/storage'

/** What the phone remembers for each user, also after they have signed out. */
const FLAGS = {
  hasAgreed: 'hasAcceptedDataDisclosure',
  hasSynced: 'hasSyncedContacts',
  hasHiddenCard: 'hasHiddenSyncCard',
} as const

export type ContactsSyncFlags = Record<keyof typeof FLAGS, boolean>

const storage = getStorage('contacts-sync')
const keyOf = (userId: string, flag: keyof typeof FLAGS) => `contacts.${userId}.${FLAGS[flag]}`

export function readContactsSyncFlags(userId: string): ContactsSyncFlags {
  const isSet = (flag: keyof typeof FLAGS) =>
    userId !== '' && storage.getBoolean(keyOf(userId, flag)) === true
  return {
    hasAgreed: isSet('hasAgreed'),
    hasSynced: isSet('hasSynced'),
    hasHiddenCard: isSet('hasHiddenCard'),
  }
}

export function setContactsSyncFlag(userId: string, flag: keyof ContactsSyncFlags) {
  if (userId) storage.set(keyOf(userId, flag), true)
}
