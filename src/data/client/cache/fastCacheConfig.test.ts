import {CombinedError} from '@urql/core'
import {
  EditProfilePhotoDocument,
  EditUsernameDocument,
  UpdateProfileDocument,
} from '@/data/operations/account'
import {
  CreateClusterDocument,
  DetachClusterFromParentDocument,
  FollowClusterDocument,
  ReorderClusterElementDocument,
} from '@/data/operations/clusterEdits'
import {
  MovePublicElementsClusterIdDocument,
  UserClustersDocument,
} from '@/data/operations/clusterLists'
import {ClusterDetailsDocument, GetClusterElementsUserDocument} from '@/data/operations/clusters'
import {operation} from '@/data/operations/document'
import {
  DeleteElementsDocument,
  EditElementsConnectionsToClustersDocument,
} from '@/data/operations/elements'
import {SetAgeDocument} from '@/data/operations/onboarding'
import {GetAllElementsUserDocument, UserPublicElementsDocument} from '@/data/operations/profiles'
import {
  BlockOtherUserDocument,
  FollowUserDocument,
  GetBlockedUsersDocument,
  UnfollowUserDocument,
} from '@/data/operations/social'
import {createListMerger} from '../lists/listMergers'
import {fastCacheConfig} from './fastCacheConfig'
import {aClient} from './testing/aClient'

const ProfileDocument = operation<{user: Record<string, unknown>}, {viewerId: string}>`
  query Profile($viewerId: UserId) {
    user(id: "ada") {
      __typename id username bio avatarUrl
      isFollowed(followerId: $viewerId)
      statistics { __typename numberOfFollowers }
      socialLinks { __typename instagram twitter wechat }
    }
  }
`
const AccountDocument = operation<{me: Record<string, unknown>}, Record<string, never>>`
  query Account { me { __typename id username bio email age avatarUrl } }
`
const ClusterDocument = operation<{cluster: Record<string, unknown>}, {id: string}>`
  query Cluster($id: ClusterId!) {
    cluster(id: $id) { __typename id numberOfElements coverImageUrl coverImageElementId }
  }
`
const SearchDocument = operation<{found: unknown}>`
  query Search { found { __typename id image { __typename url mp4ThumbnailUrl hash } } }
`
const TileDocument = operation<{tile: unknown}>`
  query Tile { tile { __typename id media { __typename url thumbnail { __typename url } } } }
`
const PostsDocument = operation<{channelElements: unknown}>`
  query Posts {
    channelElements {
      __typename
      items {
        __typename id createdAt
        owner { __typename id }
        group { __typename id members { __typename id } }
        post { __typename id title }
      }
    }
  }
`
const refused = new CombinedError({networkError: new Error('offline')})

/** Ada's profile and account are on show. */
function showAda(numberOfFollowers = 5) {
  const world = aClient(fastCacheConfig)
  const ada = {id: 'ada', username: 'ada', bio: 'Botanist', avatarUrl: null}
  const profile = world.watch(ProfileDocument, {viewerId: 'me'})
  world.answer({
    user: {
      ...ada,
      __typename: 'UserPublicProfile',
      isFollowed: false,
      statistics: {__typename: 'UserPublicProfileStatistics', numberOfFollowers},
      socialLinks: null,
    },
  })
  const account = world.watch(AccountDocument, {})
  world.answer({me: {...ada, __typename: 'User', email: 'ada@example.org', age: 36}})
  return {...world, profile: () => profile.latest().user, account: () => account.latest().me}
}

it('follows at once, and no more if the service says no', () => {
  const {change, answer, profile} = showAda()
  const input = {followerId: 'me', followeeId: 'ada'}
  void change(FollowUserDocument, {input})
  const followed = {isFollowed: true, statistics: {numberOfFollowers: 6}}
  expect(profile()).toMatchObject(followed)
  answer({userFollow: {create: {success: true}}})
  expect(profile()).toMatchObject(followed)

  void change(UnfollowUserDocument, {input})
  expect(profile()).toMatchObject({isFollowed: false, statistics: {numberOfFollowers: 5}})
  answer({userFollow: {delete: {success: false}}})
  expect(profile()).toMatchObject(followed)
})

describe('while an answer is on its way', () => {
  /** Asks the service anew, so that both it and the change wait for an answer. */
  function askAndChange(world: ReturnType<typeof aClient>, ask: () => void, change: () => void) {
    ask()
    change()
    const [question, mutation] = world.requests.splice(0)
    return (request: 'question' | 'mutation', data: object) => {
      world.requests.push(request === 'question' ? question! : mutation!)
      world.answer(data)
    }
  }

  it.each([
    ['comes last, and knows of it', ['mutation', 'question'], true, 31],
    ['comes last, and is older', ['mutation', 'question'], false, 30],
    ['comes first, and knows of it', ['question', 'mutation'], true, 31],
    ['comes first, and is older', ['question', 'mutation'], false, 30],
  ] as const)('follows for good if that %s', (_, order, isFollowed, numberOfFollowers) => {
    const world = showAda()
    const answer = askAndChange(
      world,
      () => world.watch(ProfileDocument, {viewerId: 'me'}, 'network-only'),
      () => void world.change(FollowUserDocument, {input: {followerId: 'me', followeeId: 'ada'}}),
    )
    const answers = {
      mutation: {userFollow: {create: {success: true}}},
      question: {user: {...world.profile(), isFollowed, statistics: {numberOfFollowers}}},
    }
    for (const request of order) answer(request, answers[request])
    expect(world.profile()).toMatchObject({isFollowed: true, statistics: {numberOfFollowers: 31}})
  })

  it.each([
    ['comes last, and knows of it', ['mutation', 'question'], 6],
    ['comes last, and is older', ['mutation', 'question'], 5],
    ['comes last, and tells of others, too', ['mutation', 'question'], 19],
    ['comes first, and knows of it', ['question', 'mutation'], 6],
    ['comes first, and is older', ['question', 'mutation'], 5],
  ] as const)('counts a saved element once if that %s', (_, order, numberOfElements) => {
    const world = aClient(fastCacheConfig)
    const cluster = {__typename: 'Cluster', id: 'c', coverImageUrl: null, coverImageElementId: null}
    const {latest} = world.watch(ClusterDocument, {id: 'c'})
    world.answer({cluster: {...cluster, numberOfElements: 5}})
    const save = {userId: 'me', elementIds: ['e1'], clusterIdsToConnect: ['c']}
    const answer = askAndChange(
      world,
      () => world.watch(ClusterDocument, {id: 'c'}, 'network-only'),
      () =>
        void world.change(EditElementsConnectionsToClustersDocument, {
          input: {...save, clusterIdsToDisconnect: [], userInteractionSource: 'TEST'},
        }),
    )
    const answers = {
      mutation: {element: {editElementsConnectionsToClusters: {success: true}}},
      question: {cluster: {...cluster, numberOfElements}},
    }
    for (const request of order) answer(request, answers[request])
    expect(latest().cluster.numberOfElements).toBe(numberOfElements === 19 ? 20 : 6)
  })
})

it('counts whom and what the user follows', () => {
  const {watch, answer, change} = aClient(fastCacheConfig)
  const CountsDocument = operation<{user: unknown}>`
    query Counts {
      user(id: "me") {
        __typename id
        statistics { __typename numberOfFollowing numberOfFollowedClusters }
      }
    }
  `
  const me = watch(CountsDocument, {})
  const statistics = {numberOfFollowing: 3, numberOfFollowedClusters: 7}
  answer({user: {__typename: 'UserPublicProfile', id: 'me', statistics}})

  void change(FollowUserDocument, {input: {followerId: 'me', followeeId: 'ada'}})
  expect(me.latest().user).toMatchObject({statistics: {numberOfFollowing: 4}})
  answer(null, refused)
  void change(FollowClusterDocument, {input: {clusterId: 'kiln', userId: 'me'}})
  answer({cluster: {follow: {success: true}}})
  expect(me.latest().user).toMatchObject({
    statistics: {numberOfFollowing: 3, numberOfFollowedClusters: 8},
  })
})

it('unfollows somebody whose profile was opened only after the follow', () => {
  const {watch, change, answer} = aClient(fastCacheConfig)
  const input = {followerId: 'me', followeeId: 'ada'}
  void change(FollowUserDocument, {input})
  answer({userFollow: {create: {success: true}}})
  const profile = watch(ProfileDocument, {viewerId: 'me'})
  const ada = {__typename: 'UserPublicProfile', id: 'ada', username: 'ada', bio: null}
  answer({user: {...ada, isFollowed: true, statistics: null, socialLinks: null}})

  void change(UnfollowUserDocument, {input})
  expect(profile.latest().user.isFollowed).toBe(false)
})

it('never counts fewer than no followers', () => {
  const {change, profile} = showAda(0)
  void change(UnfollowUserDocument, {input: {followerId: 'me', followeeId: 'ada'}})
  expect(profile()).toMatchObject({statistics: {numberOfFollowers: 0}})
})

it('shows what the account was changed to, and only what was given', () => {
  const {change, answer, profile, account} = showAda()
  void change(UpdateProfileDocument, {
    input: {userId: 'ada', bio: 'Gardener', socialLinks: {twitter: 'ada'}},
  })
  answer({user: {updateProfile: {success: true}}})
  const socialLinks = {instagram: null, twitter: 'ada', wechat: null}
  expect(profile()).toMatchObject({bio: 'Gardener', username: 'ada', socialLinks})
  expect(account()).toMatchObject({bio: 'Gardener', email: 'ada@example.org'})

  void change(EditUsernameDocument, {input: {userId: 'ada', username: 'countess'}})
  answer({auth: {editUsername: {id: 'ada', username: 'countess'}}})
  expect([profile().username, account().username]).toEqual(['countess', 'countess'])

  void change(EditProfilePhotoDocument, {input: {userId: 'ada', uploadId: 'up-1'}})
  answer({auth: {editProfilePhoto: {id: 'ada', avatarUrl: 'new.jpg'}}})
  expect([profile().avatarUrl, account().avatarUrl]).toEqual(['new.jpg', 'new.jpg'])

  void change(SetAgeDocument, {input: {userId: 'ada', age: 37}})
  answer(null, refused)
  expect(account().age).toBe(36)
})

it.each([
  ['spelled out as undefined', {pageSize: 40, pageCursor: undefined}],
  ['left out', {pageSize: 40}],
])('finds the first page of a list whose cursor was %s', (_, meta) => {
  const {watch, answer, change} = aClient(fastCacheConfig)
  const page = {pinStatusUserId: 'me', includePinnedState: true, followerId: 'me', meta}
  const clusters = watch(UserClustersDocument, {userId: 'me', ...page})
  const listMeta = {__typename: 'ListMetadata', count: 1, pageSize: 1}
  const items = [{__typename: 'Cluster', id: 'fern', name: 'Fern'}]
  answer({userClusters: {__typename: 'ClusterList', items, meta: listMeta}})

  void change(CreateClusterDocument, {
    input: {userId: 'me', name: 'Moss', isPrivate: false, parentClusterId: null},
  })
  answer({cluster: {create: {id: 'moss'}}})
  expect(clusters.latest().userClusters).toMatchObject({
    // The page is full, but nothing falls off its end.
    items: [{name: 'Moss'}, {name: 'Fern'}],
    meta: {count: 2},
  })

  void change(CreateClusterDocument, {
    input: {userId: 'me', name: 'Peat', isPrivate: false, parentClusterId: 'moss'},
  })
  answer({cluster: {create: {id: 'peat'}}})
  expect(clusters.latest().userClusters).toMatchObject({items: [{id: 'moss'}, {id: 'fern'}]})
})

it.each([
  ['the last elements leave', 2, 'e9', [], ['c'], ['e1', 'e2', 'e3'], 0, null],
  ['its cover leaves', 5, 'e1', [], ['c'], ['e1'], 4, null],
  ['another element leaves', 5, 'e9', [], ['c'], ['e1'], 4, 'old.jpg'],
  ['the first element comes', 0, null, ['c'], [], ['e1'], 1, 'e1.jpg'],
  ['two come at once', 0, null, ['c'], [], ['e1', 'e2'], 2, 'old.jpg'],
])(
  'keeps count and cover of a cluster when %s',
  (_, before, coverId, clusterIdsToConnect, clusterIdsToDisconnect, elementIds, after, cover) => {
    const {watch, answer, change} = aClient(fastCacheConfig)
    const cluster = watch(ClusterDocument, {id: 'c'})
    answer({
      cluster: {
        __typename: 'Cluster',
        id: 'c',
        numberOfElements: before,
        coverImageUrl: 'old.jpg',
        coverImageElementId: coverId,
      },
    })
    watch(SearchDocument, {})
    const image = {__typename: 'Image', url: null, mp4ThumbnailUrl: 'e1.jpg', hash: 'LKO2'}
    answer({found: {__typename: 'SearchElement', id: 'e1', image}})

    const input = {userId: 'me', elementIds, clusterIdsToConnect, clusterIdsToDisconnect}
    void change(EditElementsConnectionsToClustersDocument, {
      input: {...input, userInteractionSource: 'TEST'},
    })
    expect(cluster.latest().cluster).toMatchObject({numberOfElements: after, coverImageUrl: cover})

    answer(null, refused)
    expect(cluster.latest().cluster).toMatchObject({
      numberOfElements: before,
      coverImageUrl: 'old.jpg',
    })
  },
)

it.each([
  ['photo', {__typename: 'StaticImage', url: 'e1.jpg', thumbnail: null}],
  [
    'video',
    {__typename: 'Video', url: 'e1.mp4', thumbnail: {__typename: 'Thumbnail', url: 'e1.jpg'}},
  ],
])('shows an empty cluster by the first %s that comes from a feed', (_, media) => {
  const {watch, answer, change} = aClient(fastCacheConfig)
  const cluster = watch(ClusterDocument, {id: 'c'})
  const empty = {numberOfElements: 0, coverImageUrl: null, coverImageElementId: null}
  answer({cluster: {__typename: 'Cluster', id: 'c', ...empty}})
  watch(TileDocument, {})
  answer({tile: {__typename: 'MediaElementTile', id: 'e1', media}})

  const clusters = {clusterIdsToConnect: ['c'], clusterIdsToDisconnect: []}
  const input = {userId: 'me', elementIds: ['e1'], ...clusters, userInteractionSource: 'TEST'}
  void change(EditElementsConnectionsToClustersDocument, {input})
  expect(cluster.latest().cluster).toMatchObject({numberOfElements: 1, coverImageUrl: 'e1.jpg'})
})

const FLAGS = {aiGenerated: true, notSafeForWorkStatus: 'EXPLICIT'}

it.each([
  [
    'feed',
    'media { __typename url aiGenerated notSafeForWorkStatus }',
    {__typename: 'MediaElementTile', media: {__typename: 'StaticImage', url: 'e1.jpg', ...FLAGS}},
  ],
  [
    'search',
    'image { __typename url } aiGenerated notSafeForWorkStatus',
    {__typename: 'SearchElement', image: {__typename: 'Image', url: 'e1.jpg'}, ...FLAGS},
  ],
])('knows what a cover shows that comes from a %s', (_, fields, element) => {
  const {watch, answer, change} = aClient(fastCacheConfig)
  const CoverDocument = operation<{cluster: unknown}>`
    query Cover {
      cluster {
        __typename id numberOfElements
        cover { __typename aiGenerated notSafeForWorkStatus }
      }
    }
  `
  const cluster = watch(CoverDocument, {})
  answer({cluster: {__typename: 'Cluster', id: 'c', numberOfElements: 0, cover: null}})
  watch(operation<{found: unknown}>`query Found { found { __typename id ${fields} } }`, {})
  answer({found: {id: 'e1', ...element}})

  const clusters = {clusterIdsToConnect: ['c'], clusterIdsToDisconnect: []}
  const input = {userId: 'me', elementIds: ['e1'], ...clusters, userInteractionSource: 'TEST'}
  void change(EditElementsConnectionsToClustersDocument, {input})
  expect(cluster.latest().cluster).toMatchObject({cover: FLAGS})
})

it.each([
  ['cannot be reached', null, refused],
  ['refuses', {element: {deleteElements: {success: false}}}, undefined],
])('brings a deleted element back if the service %s', (_, data, error) => {
  const {watch, answer, change} = aClient(fastCacheConfig)
  const search = watch(SearchDocument, {})
  answer({found: [{__typename: 'SearchElement', id: 'e1', image: null}]})
  void change(DeleteElementsDocument, {userId: 'me', elementIds: ['e1']})
  expect(search.latest().found).toEqual([])
  answer(data, error)
  expect(search.latest().found).toHaveLength(1)
})

it('keeps a post whose first picture is deleted, under the next one', () => {
  const {watch, answer, change} = aClient(fastCacheConfig)
  const posts = watch(PostsDocument, {})
  const tiles = ['e1', 'e2', 'e3'].map(id => ({__typename: 'MediaElementTile', id}))
  const extras = {createdAt: '2027-01-01', owner: {__typename: 'User', id: 'ada'}}
  const group = {__typename: 'ElementGroup', id: 'g', members: tiles}
  const post = {__typename: 'ElementPost', id: 'p', title: 'Three'}
  const items = [{...tiles[0], ...extras, group, post}]
  answer({channelElements: {__typename: 'ElementTileList', items}})

  void change(DeleteElementsDocument, {userId: 'me', elementIds: ['e1']})
  expect(posts.latest().channelElements).toMatchObject({
    items: [{id: 'e2', ...extras, post, group: {members: [{id: 'e2'}, {id: 'e3'}]}}],
  })
})

it('survives variables and answers of any shape', () => {
  const {change, requests, answer} = showAda()
  const documents = [
    FollowUserDocument,
    UpdateProfileDocument,
    EditUsernameDocument,
    SetAgeDocument,
  ]
  for (const document of [...documents, EditElementsConnectionsToClustersDocument]) {
    for (const input of [undefined, null, 'ada', [], {userId: {}, elementIds: 'e1'}]) {
      void change(document as typeof SetAgeDocument, {input} as never)
      answer({auth: {editUsername: 'ada'}, user: null, userFollow: [], element: {}})
    }
  }
  expect(requests).toEqual([])
})

it('blocks somebody though the list of blocked accounts came with a hole', () => {
  const {watch, answer, change} = aClient(fastCacheConfig)
  const blocked = watch(GetBlockedUsersDocument, {userId: 'me'})
  answer({blockedUsers: {__typename: 'UserList', items: [{__typename: 'User'}]}})
  void change(BlockOtherUserDocument, {input: {userId: 'me', userToBlockId: 'ada'}})
  expect(blocked.latest().blockedUsers?.items[0]).toMatchObject({id: 'ada'})
})

it('names somebody who was blocked before an older list of blocked accounts came', () => {
  const {watch, requests, answer, change} = aClient(fastCacheConfig)
  const blocked = watch(GetBlockedUsersDocument, {userId: 'me'})
  void change(BlockOtherUserDocument, {input: {userId: 'me', userToBlockId: 'ada'}})
  requests.reverse()
  answer({user: {blockOtherUser: {success: true}}})
  answer({blockedUsers: {__typename: 'UserList', items: []}})
  expect(blocked.latest().blockedUsers?.items).toMatchObject([{id: 'ada'}])
})

it('asks for the details of a cluster that lists know only in part', () => {
  const {watch, requests, answer} = aClient(fastCacheConfig)
  watch(ClusterDocument, {id: 'c'})
  answer({cluster: {__typename: 'Cluster', id: 'c', numberOfElements: 1, coverImageUrl: null}})
  watch(ClusterDetailsDocument, {id: 'c', userId: 'me'})
  expect(requests).toHaveLength(1)
})

/** Two pages of a cluster's elements are on show. */
function showKiln() {
  const {watch, answer, change} = aClient(fastCacheConfig)
  const pages = [undefined, 'second'].map(pageCursor => {
    const meta = {pageSize: 40, pageCursor}
    const page = watch(GetClusterElementsUserDocument, {clusterId: 'kiln', viewerId: 'me', meta})
    const elements = [`jug-${pageCursor}`, `cup-${pageCursor}`].map(id => ({
      __typename: 'Connection',
      element: {__typename: 'MediaElementTile', id},
    }))
    answer({elements: {__typename: 'ConnectionList', items: elements, meta: {count: 4}}})
    return page
  })
  const ids = () => pages.map(page => page.latest().elements?.items.map(({element}) => element.id))
  return {answer, change, ids}
}

it('takes an element off its cluster, whichever page it is on', () => {
  const {change, ids} = showKiln()
  void change(EditElementsConnectionsToClustersDocument, {
    input: {
      userId: 'me',
      elementIds: ['jug-second'],
      clusterIdsToConnect: [],
      clusterIdsToDisconnect: ['kiln'],
      userInteractionSource: 'UNSPECIFIED',
    },
  })
  expect(ids()).toEqual([['jug-undefined', 'cup-undefined'], ['cup-second']])
})

it('puts an element where it was moved to, on whichever page', () => {
  const {answer, change, ids} = showKiln()
  function move(elementId: string, insertAfterElementId: string | null) {
    const input = {clusterId: 'kiln', elementId, insertAfterElementId}
    void change(ReorderClusterElementDocument, {input})
    answer({cluster: {reorderElement: {success: true}}})
  }
  move('jug-undefined', 'jug-second')
  expect(ids()).toEqual([['cup-undefined'], ['jug-second', 'jug-undefined', 'cup-second']])
  move('cup-second', 'cup-undefined')
  void change(DeleteElementsDocument, {userId: 'me', elementIds: ['cup-second']})
  answer({element: {deleteElements: {success: true}}})
  move('jug-second', null)
  expect(ids()[0]).toEqual(['jug-second', 'cup-undefined'])
})

const takeOffProfile = {
  userId: 'me',
  elementIds: ['jug'],
  clusterIdsToConnect: [],
  clusterIdsToDisconnect: ['shelf'],
  userInteractionSource: 'UNSPECIFIED',
}

/** Three pages of the own profile are on show, or of all the user's elements. */
function showShelf(isInAll = false) {
  const {watch, answer, change} = aClient(fastCacheConfig)
  watch(MovePublicElementsClusterIdDocument, {userId: 'me'})
  answer({userPublicElementsCluster: {__typename: 'Cluster', id: 'shelf', numberOfElements: 90}})
  const ids = {userId: 'me', viewerId: 'me'}
  const pages = [undefined, 'a "second" one', 'third'].map((pageCursor, index) => {
    const variables = {...ids, meta: {pageSize: 40, pageCursor}}
    const page = isInAll
      ? watch(GetAllElementsUserDocument, {...variables, order: 'LATEST'})
      : watch(UserPublicElementsDocument, variables)
    const names = [['cup'], ['jug'], ['jug', 'pot']][index]!
    const items = names.map(id => ({__typename: 'MediaElementTile', id}))
    const meta = {__typename: 'ListMetadata', count: 90}
    const list = {__typename: 'ElementTileList', items, meta}
    answer(isInAll ? {allElements: list} : {userPublicElements: list})
    return (): Record<string, unknown> => page.latest()
  })
  const field = isInAll ? 'allElements' : 'userPublicElements'
  const join = createListMerger<Record<string, unknown>>(field)
  return {change, shown: () => pages.map(page => page()).reduce(join)[field]}
}

it.each([
  ['taken off the profile', true, false],
  ['deleted', false, false],
  ['deleted', false, true],
])(
  'forgets an element that was %s on whichever page, and counts it no more',
  (_, isKept, isInAll) => {
    const {change, shown} = showShelf(isInAll)
    void (isKept
      ? change(EditElementsConnectionsToClustersDocument, {input: takeOffProfile})
      : change(DeleteElementsDocument, {userId: 'me', elementIds: ['jug']}))
    expect(shown()).toMatchObject({items: [{id: 'cup'}, {id: 'pot'}], meta: {count: 89}})
  },
)

it.each([
  ['put on the profile', {clusterIdsToConnect: ['shelf'], clusterIdsToDisconnect: []}, 91],
  ['taken off the profile', {}, 89],
])('counts an element that is %s though no page on show holds it', (_, clusters, count) => {
  const {change, shown} = showShelf()
  const input = {...takeOffProfile, ...clusters, elementIds: ['vase']}
  void change(EditElementsConnectionsToClustersDocument, {input})
  expect(shown()).toMatchObject({meta: {count}})
})

it('takes a cluster that was set free out of its parent, whatever an older answer says', () => {
  const {watch, answer, change} = aClient(fastCacheConfig)
  const JugsDocument = operation<{cluster: unknown}>`
    query Jugs { cluster(id: "jugs") { __typename id parentCluster { __typename id } } }
  `
  const KilnDocument = operation<{cluster: unknown}>`
    query Kiln {
      cluster(id: "kiln") {
        __typename id
        subClusters { __typename items { __typename id } meta { __typename count } }
      }
    }
  `
  const [kiln, jugs, cups] = ['kiln', 'jugs', 'cups'].map(id => ({__typename: 'Cluster', id}))
  const meta = {__typename: 'ListMetadata', count: 2}
  const subClusters = {__typename: 'ClusterList', items: [jugs, cups], meta}
  watch(JugsDocument, {})
  answer({cluster: {...jugs, parentCluster: kiln}})
  const {latest} = watch(KilnDocument, {})
  answer({cluster: {...kiln, subClusters}})

  void change(DetachClusterFromParentDocument, {input: {clusterId: 'jugs', userId: 'me'}})
  watch(KilnDocument, {}, 'network-only')
  answer({cluster: {detachFromParent: {success: true}}})
  expect(latest().cluster).toMatchObject({subClusters: {items: [cups], meta: {count: 1}}})
  answer({cluster: {...kiln, subClusters}})
  expect(latest().cluster).toMatchObject({subClusters: {items: [cups], meta: {count: 1}}})
})

it('knows a followed cluster wherever it is shown again', () => {
  const {watch, answer, change} = aClient(fastCacheConfig)
  const FollowedDocument = operation<{cluster: {isFollowed: boolean}}, {userId: string}>`
    query Followed($userId: UserId) {
      cluster(id: "kiln") { __typename id isFollowed(userId: $userId) }
    }
  `
  const kiln = watch(FollowedDocument, {userId: 'me'})
  answer({cluster: {__typename: 'Cluster', id: 'kiln', isFollowed: false}})
  const input = {clusterId: 'kiln', userId: 'me'}

  void change(FollowClusterDocument, {input})
  answer({cluster: {follow: {success: false}}})
  expect(kiln.latest().cluster.isFollowed).toBe(false)
  void change(FollowClusterDocument, {input})
  answer({cluster: {follow: {success: true}}})
  expect(kiln.latest().cluster.isFollowed).toBe(true)
})
