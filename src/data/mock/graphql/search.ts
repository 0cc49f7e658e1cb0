import type {SearchClusterResult, SearchUserResult} from '@/data/repositories/records/search'
import {isClusterFollowed} from '../clusters/clusterDetails'
import {listMetadataShape, pageFromVariables, pageSizeOf, textOf, type Variables} from '../paging'
import {userIdOf} from '../people'
import {findMyNotes} from '../profiles/myElements'
import {STARTERS} from '../search/searchData'
import {
  mockSearchClusters,
  mockSearchElementSeeds,
  mockSearchUsers,
  mockTypeahead,
} from '../search/searching'
import {elementTileShape, feedElementTileShape} from './elementShapes'
import {imageUrlOf} from './imageUrlOf'
import {answeredAfter} from './resolvers'

const PAGE_SIZE = 12

export const searchResolvers = {
  ...answeredAfter(420, {
    SearchGlobalElementTiles: elementsAnswer,
    SearchClusters: variables => ({
      searchClusters: clusterList(mockSearchClusters(textOf(variables.searchTerm)), variables),
    }),
    SearchUsers: variables => {
      const users = mockSearchUsers(textOf(variables.searchTerm))
      const meta = listMetadataShape(variables, users.length, null)
      return {search: {__typename: 'SearchResult', users: {...userList(users), meta}}}
    },
  }),
  ...answeredAfter(320, {SearchStarters: startersAnswer}),
  ...answeredAfter(180, {
    SearchAutocomplete: variables => {
      const {terms, users} = mockTypeahead(textOf(variables.searchTerm))
      return {
        search: {
          __typename: 'SearchResult',
          autocompleteSuggestions: {
            __typename: 'SearchAutocompleteSuggestionList',
            items: terms.map(searchTerm => ({
              __typename: 'SearchAutocompleteSuggestion',
              searchTerm,
            })),
          },
          users: userList(users),
        },
      }
    },
    GlobalSearchTypeaheadClusters: variables => ({
      searchClusters: clusterList(mockTypeahead(textOf(variables.searchTerm)).clusters, variables),
    }),
  }),
}

function elementsAnswer(variables: Variables) {
  const term = textOf(variables.searchTerm)
  const page = pageFromVariables(variables)
  const {items, nextCursor} = mockSearchElementSeeds(
    term,
    typeof variables.searchColor === 'string' ? variables.searchColor : null,
    page,
    pageSizeOf(variables) ?? PAGE_SIZE,
  )
  const notes = page === 0 ? findMyNotes(term).map(feedElementTileShape) : []
  const results = [...notes, ...items.map(elementTileShape)].map(element => ({
    __typename: 'ElementTileResult',
    slateId: null,
    block: null,
    element,
  }))
  const meta = listMetadataShape(variables, results.length, nextCursor)
  return {searchElements: {__typename: 'ElementTileList', results, meta}}
}

function startersAnswer() {
  const searchStarters = STARTERS.map(({coverImage, ...starter}) => ({
    __typename: 'SearchStarter',
    ...starter,
    coverImage: coverImage === undefined ? null : imageShape(imageUrlOf(coverImage)),
    topicClusterId: null,
    topicCluster: null,
  }))
  return {searches: {__typename: 'Searches', searchStarters}}
}

function imageShape(url: string | null) {
  return {__typename: 'Image', url}
}

function clusterList(clusters: SearchClusterResult[], variables: Variables) {
  return {
    __typename: 'ClusterList',
    items: clusters.map(clusterShape),
    meta: listMetadataShape(variables, clusters.length, null),
  }
}

function clusterShape({id, name, elementCount, cover, ownerUsername}: SearchClusterResult) {
  const url = imageUrlOf(cover)
  return {
    __typename: 'Cluster',
    id,
    name,
    numberOfElements: elementCount,
    coverImageUrl: url,
    cover: url && {
      __typename: 'StaticImage',
      url,
      aiGenerated: false,
      notSafeForWorkStatus: 'SAFE',
    },
    isPrivate: false,
    isFollowed: isClusterFollowed(id),
    owner: {
      __typename: 'UserPublicProfile',
      id: userIdOf(ownerUsername),
      username: ownerUsername,
    },
  }
}

function userList(users: SearchUserResult[]) {
  return {__typename: 'SearchUserList', items: users.map(searchUserShape)}
}

function searchUserShape({id, name, username, avatar, isVerified}: SearchUserResult) {
  return {
    __typename: 'SearchUser',
    id,
    name,
    username,
    avatarUrl: imageUrlOf(avatar),
    isVerifiedProfile: isVerified,
    verifiedProfile: isVerified
      ? {__typename: 'VerifiedProfile', slug: username, brand: null}
      : null,
  }
}
