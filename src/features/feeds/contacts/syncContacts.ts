import type {SyncContactInput} from '@/data/repositories/contracts/ContactsRepository'
import {repositories} from '@/data/repositories/repositories'
import {currentUserId} from '@/data/repositories/session/sessionStore'
import {areContactsAvailable, readAllContacts, requestContactAccess} from '@/platform/contacts'
import type {DeviceContact} from '@/platform/contacts.types'

const CONTACTS_SYNC_BATCH_SIZE = 100

/** Whether the user lets the app read the address book, or some of it. */
export async function askForContacts(): Promise<boolean> {
  try {
    if (!areContactsAvailable()) return false
    const {status, accessLevel} = await requestContactAccess()
    return status === 'granted' && accessLevel !== 'none'
  } catch {
    return false
  }
}

/** Sends the address book; true if the service took at least some of it, or there was nothing. */
export async function syncDeviceContactsForUser(userId: string): Promise<boolean> {
  try {
    const contacts = toSyncContacts(await readAllContacts())
    return contacts.length === 0 || (await syncContactsInBatches(userId, contacts)) > 0
  } catch {
    return false
  }
}

/** Each number once, under the first name that it has; what has no name is left out. */
export function toSyncContacts(contacts: readonly DeviceContact[]): SyncContactInput[] {
  const byNumber = new Map<string, SyncContactInput>()
  for (const {displayName, givenName, familyName, phoneNumbers, hasPicture} of contacts) {
    const fullName = displayName.trim() || `${givenName} ${familyName}`.trim()
    if (!fullName) continue
    for (const number of phoneNumbers) {
      const phoneNumber = number.trim()
      if (!phoneNumber || byNumber.has(phoneNumber)) continue
      byNumber.set(phoneNumber, {fullName, phoneNumber, hasAvatar: hasPicture})
    }
  }
  return [...byNumber.values()]
}

/** One batch after another; tells how many contacts were taken. */
async function syncContactsInBatches(userId: string, contacts: readonly SyncContactInput[]) {
  let taken = 0
  for (let start = 0; start < contacts.length; start += CONTACTS_SYNC_BATCH_SIZE) {
    // Nobody's address book goes out in another user's name.
    if (currentUserId() !== userId) break
    const batch = contacts.slice(start, start + CONTACTS_SYNC_BATCH_SIZE)
    if (await repositories.contacts.syncContactsBatch({userId, contacts: batch})) {
      taken += batch.length
    }
  }
  return taken
}
