import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import * as phoneContacts from '@/platform/contacts'
import type {DeviceContact} from '@/platform/contacts.types'
import {syncDeviceContactsForUser, toSyncContacts} from './syncContacts'

const aContact = (contact: Partial<DeviceContact>): DeviceContact => ({
  displayName: 'Ida',
  givenName: '',
  familyName: '',
  phoneNumbers: ['1'],
  hasPicture: false,
  ...contact,
})

it('sends each number once, under the first name that it has', () => {
  const contacts = [
    aContact({phoneNumbers: [' 1 ', '2', ' ']}),
    aContact({displayName: 'Home', phoneNumbers: ['1', '3'], hasPicture: true}),
    aContact({displayName: ' ', phoneNumbers: ['4']}),
    aContact({displayName: ' ', givenName: 'Ada', familyName: 'L', phoneNumbers: ['5']}),
    aContact({displayName: '', familyName: 'Moss', phoneNumbers: ['6']}),
  ]

  expect(toSyncContacts(contacts)).toEqual([
    {fullName: 'Ida', phoneNumber: '1', hasAvatar: false},
    {fullName: 'Ida', phoneNumber: '2', hasAvatar: false},
    {fullName: 'Home', phoneNumber: '3', hasAvatar: true},
    {fullName: 'Ada L', phoneNumber: '5', hasAvatar: false},
    {fullName: 'Moss', phoneNumber: '6', hasAvatar: false},
  ])
})

describe('an address book of 250 numbers', () => {
  const numbers = Array.from({length: 250}, (_, index) => `${index}`)

  /** Gives whether the contacts count as synced, and the sizes of the batches. */
  async function sync(takes: (batch: number) => boolean) {
    const sizes: number[] = []
    jest
      .spyOn(phoneContacts, 'readAllContacts')
      .mockResolvedValue([aContact({phoneNumbers: numbers})])
    jest.replaceProperty(repositories, 'contacts', {
      async syncContactsBatch({contacts}) {
        sizes.push(contacts.length)
        return takes(sizes.length)
      },
    })
    useSessionStore.getState().signIn(aUser('ada'))
    return {isSynced: await syncDeviceContactsForUser('ada'), sizes}
  }
  afterEach(() => jest.restoreAllMocks())

  it('counts as synced when some of it was taken', async () => {
    const allButTheSecond = await sync(batch => batch !== 2)
    expect(allButTheSecond).toEqual({isSynced: true, sizes: [100, 100, 50]})
    expect((await sync(() => false)).isSynced).toBe(false)
  })

  it('goes no further once its user has signed out', async () => {
    const {sizes} = await sync(() => {
      useSessionStore.getState().signIn(aUser('ben'))
      return true
    })
    expect(sizes).toEqual([100])
  })
})
