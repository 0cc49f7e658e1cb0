export type SyncContactInput = {fullName: string; phoneNumber: string; hasAvatar: boolean}

export type ContactsRepository = {
  /** Whether the service stored the batch. Never rejects. */
  syncContactsBatch(batch: {userId: string; contacts: SyncContactInput[]}): Promise<boolean>
}
