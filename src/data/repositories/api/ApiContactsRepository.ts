import {gql} from '@/data/client/requests'
import {SyncContactsBatchDocument} from '@/data/operations/social'
import type {ContactsRepository, SyncContactInput} from '../contracts/ContactsRepository'

export class ApiContactsRepository implements ContactsRepository {
  async syncContactsBatch({userId, contacts}: {userId: string; contacts: SyncContactInput[]}) {
    try {
      const {contact} = await gql(SyncContactsBatchDocument, {
        userId,
        createdOrUpdatedContacts: contacts,
        deletedPhoneNumbers: [],
      })
      return contact?.syncContactsBatch?.success === true
    } catch {
      return false
    }
  }
}
