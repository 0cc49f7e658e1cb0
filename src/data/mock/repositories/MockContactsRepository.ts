import type {
  ContactsRepository,
  SyncContactInput,
} from '@/data/repositories/contracts/ContactsRepository'

type ContactsBatch = {userId: string; contacts: SyncContactInput[]}

export class MockContactsRepository implements ContactsRepository {
  readonly receivedBatches: ContactsBatch[] = []

  async syncContactsBatch(batch: ContactsBatch) {
    this.receivedBatches.push(batch)
    return true
  }
}
