import type {MeSummary} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {setKnownLandingProfile} from '@/data/repositories/session/landingFacts'

/** Whoever is about to come in, with what their first screen will be chosen by. */
export async function readNewUser(): Promise<MeSummary> {
  const user = await repositories.feed.getMe()
  setKnownLandingProfile(await repositories.feed.getMyLandingProfile())
  return user
}
