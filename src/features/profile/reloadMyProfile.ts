import {queryOnce} from '@/data/client/requests'
import {GetUserProfileDocument} from '@/data/operations/profiles'
import {refreshSessionUser} from '@/data/repositories/session/refreshSessionUser'

const PATIENCE_MS = 1000

/** Lets the pages below and the menu show the signed-in user as changed. Takes but a moment. */
export async function reloadMyProfile(userId: string): Promise<void> {
  const timeIsUp = new Promise(resolve => setTimeout(resolve, PATIENCE_MS))
  const answer = queryOnce(GetUserProfileDocument, {userId, currentUserId: userId})
  const answers = Promise.all([answer.catch(() => {}), refreshSessionUser({force: true})])
  await Promise.race([answers, timeIsUp])
}
