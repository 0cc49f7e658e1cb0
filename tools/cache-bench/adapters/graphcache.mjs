import {readFileSync} from 'node:fs'
import {parse} from '@0no-co/graphql.web'
import {cacheExchange} from '@urql/exchange-graphcache'
import {buildSchema, introspectionFromSchema} from 'graphql'
import {possibleTypes} from '../data.mjs'
import {urqlCache} from './urql.mjs'

const schema = introspectionFromSchema(
  buildSchema(readFileSync(new URL('../relay/schema.graphql', import.meta.url), 'utf8')),
)
const embedded =
  'ListMetadata ForYouElements ForYouElement RecommendationContext UserFollows UserFollow ElementSource Price Offer GeneratedCaption StaticImage AnimatedImage AnimatedVideo Video VideoThumbnail MuxVideo UserFollowMutation MutationResponse'.split(
    ' ',
  )
const fragment = parse(
  'fragment _ on UserPublicProfile { __typename id isFollowed(followerId: $followerId) }',
)
const follow = followed => (result, args, cache, info) => {
  const {followerId, followeeId} = info.variables.input
  cache.writeFragment(
    fragment,
    {__typename: 'UserPublicProfile', id: followeeId, isFollowed: followed},
    {followerId},
  )
}
const options = {
  keys: Object.fromEntries(embedded.map(t => [t, () => null])),
  updates: {UserFollowMutation: {create: follow(true), delete: follow(false)}},
}
/** With the service's schema (its own recommendation; faster). */
export default urqlCache('graphcache 9.0.2', () => cacheExchange({...options, schema}))
/** With the app's table of abstract types only: every fragment is walked on writing. */
export const withPossibleTypes = urqlCache('graphcache, possibleTypes', () =>
  cacheExchange({...options, possibleTypes}),
)
