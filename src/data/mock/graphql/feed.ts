import {followingPage, forYouPage, type MockFeedSession} from '../feedPages'
import {listMetadataShape, pageFromVariables, pageSizeOf, type Variables} from '../paging'
import {elementTileShape, userPublicProfileShape} from './elementShapes'
import {imageUrlOf} from './imageUrlOf'
import {answeredAfter} from './resolvers'

export const feedResolvers = answeredAfter(600, {
  ForYouDetailed: variables => ({forYouElements: forYouAnswer(variables)}),
  FollowingFeed: variables => ({followingFeed: followingAnswer(variables)}),
})

function forYouAnswer(variables: Variables) {
  const {tiles, nextCursor} = forYouPage(pageFromVariables(variables), pageSizeOf(variables))
  return {
    __typename: 'ForYouElementList',
    items: tiles.map(tile => ({
      __typename: 'ForYouElement',
      recommendationContext: {__typename: 'ElementRecommendationContext'},
      element: elementTileShape(tile),
    })),
    meta: listMetadataShape(variables, tiles.length, nextCursor),
  }
}

function followingAnswer(variables: Variables) {
  const {sessions, nextCursor} = followingPage(pageFromVariables(variables))
  return {
    __typename: 'FeedSessionList',
    items: sessions.map(sessionShape),
    meta: listMetadataShape(variables, sessions.length, nextCursor),
  }
}

function sessionShape({user, ageMs, cluster, tiles}: MockFeedSession) {
  const time = new Date(Date.now() - ageMs).toISOString()
  const coverImageUrl = imageUrlOf(tiles[0]?.seed.image)
  return {
    __typename: 'FeedSession',
    startedAt: time,
    finishedAt: time,
    elementCount: tiles.length,
    collaborator: userPublicProfileShape(user),
    cluster: cluster && {
      __typename: 'Cluster',
      ...cluster,
      isPublicElementsCluster: false,
      cover: {__typename: 'StaticImage', url: coverImageUrl},
      coverImageUrl,
    },
    elementTiles: tiles.map(elementTileShape),
  }
}
