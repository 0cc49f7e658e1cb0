import {queryOnce} from '@/data/client/requests'
import {GetUserProfileDocument} from '@/data/operations/profiles'

const PATIENCE_MS = 1000

/** Lets the pages below show the signed-in user as changed. Takes no longer than a moment. */
export async function reloadMyProfile(userId: string): Promise<void> {
  const timeIsUp = new Promise(resolve => setTimeout(resolve, PATIENCE_MS))
  const answer = queryOnce(GetUserProfileDocument, {userId, currentUserId: userId})
  await Promise.race([answer.catch(() => {}), timeIsUp])
}
