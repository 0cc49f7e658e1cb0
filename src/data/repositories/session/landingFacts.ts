import {getStorage} from '@/platform/storage'
import type {LandingProfile} from '../records/feeds'

const NUMBER_OF_ELEMENTS = 'numberOfElements'
const USER_CREATED_AT = 'userCreatedAt'
const FIRST_SEARCH_LANDING = Date.parse('2026-07-10T00:00:00.000Z')
const FEW_ELEMENTS = 10

const storage = getStorage('element-count')

export function setKnownLandingProfile({numberOfElements, userCreatedAt}: LandingProfile) {
  storage.set(NUMBER_OF_ELEMENTS, numberOfElements)
  if (userCreatedAt && !Number.isNaN(Date.parse(userCreatedAt))) {
    storage.set(USER_CREATED_AT, userCreatedAt)
  } else {
    storage.remove(USER_CREATED_AT)
  }
}

export function clearKnownLandingProfile() {
  storage.remove(NUMBER_OF_ELEMENTS)
  storage.remove(USER_CREATED_AT)
}

/** A new account with few elements finds more in the search than in its feeds. */
export function shouldLandOnSearch(): boolean {
  const numberOfElements = storage.getNumber(NUMBER_OF_ELEMENTS)
  const userCreatedAt = storage.getString(USER_CREATED_AT)
  if (numberOfElements === undefined || userCreatedAt === undefined) return false
  return Date.parse(userCreatedAt) >= FIRST_SEARCH_LANDING && numberOfElements < FEW_ELEMENTS
}
