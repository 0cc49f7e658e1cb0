import {GetForYouUserConfigurationDocument} from '@/data/operations/feeds'
import type {FeedReadiness} from './records/feeds'

type AskForConfiguration = (
  document: typeof GetForYouUserConfigurationDocument,
  variables: {userId: string; lastViewedElementId: null},
) => Promise<unknown>

/** The feed is ready as soon as the service knows how to fill it. */
export async function checkForYouFeedReady(
  query: AskForConfiguration,
  userId: string,
): Promise<FeedReadiness> {
  try {
    await query(GetForYouUserConfigurationDocument, {userId, lastViewedElementId: null})
    return {status: 'ready', repaired: false}
  } catch {
    return {status: 'failed', reason: 'config_fetch_failed'}
  }
}
