import {recordOf} from '../paging'
import {backgroundResolvers} from './background'
import {MOCK_CHANGES} from './changes'
import {chatResolvers} from './chat'
import {commentResolvers} from './comments'
import {communityResolvers} from './communities'
import {creatorResolvers} from './creator'
import {homeChannelResolvers} from './homeChannels'
import {MOCK_RESOLVERS} from './operationDomains'
import {postResolvers} from './posts'
import {profileCoverResolvers} from './profileCovers'
import {publishingResolvers} from './publishing'
import type {MockResolver, ResolverTable} from './resolvers'
import {spotlightUserResolvers} from './spotlightUsers'
import {uploadResolvers} from './uploads'

/** Operations that no mock repository sends, but screens do, or a service that stands in for ours. */
const MORE_RESOLVERS: ResolverTable = {
  ...backgroundResolvers,
  ...chatResolvers,
  ...commentResolvers,
  ...communityResolvers,
  ...creatorResolvers,
  ...homeChannelResolvers,
  ...postResolvers,
  ...profileCoverResolvers,
  ...publishingResolvers,
  ...spotlightUserResolvers,
  ...uploadResolvers,
}

/** Every answer of the mock world, with what it leaves behind. */
export const MOCK_ANSWERS: ResolverTable = Object.fromEntries(
  Object.entries({...MORE_RESOLVERS, ...MOCK_RESOLVERS}).map(([name, resolver]) => [
    name,
    withChange(name, resolver),
  ]),
)

function withChange(name: string, {latencyMs, resolve}: MockResolver): MockResolver {
  const change = MOCK_CHANGES[name]
  if (!change) return {latencyMs, resolve}
  return {
    latencyMs,
    resolve(variables) {
      const answer = resolve(variables)
      change(recordOf(variables.input ?? variables), answer)
      return answer
    },
  }
}
