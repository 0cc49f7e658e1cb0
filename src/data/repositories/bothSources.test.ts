/** @jest-environment node */
import type {Domain, RepositorySet} from './contracts/RepositorySet'
import {openBothSources} from './testing/bothSources'

/**
 * Each call gets the repository of its own domain and may return anything, since the answers are
 * compared as JSON. A call that returns ids, times or names made on the spot has to cut them down
 * to what both sources can agree on.
 */
type Calls = {
  [Key in Domain]: {
    [Operation in keyof RepositorySet[Key]]: (repository: RepositorySet[Key]) => unknown
  }
}

/**
 * These ids are fixed, so both sources have to know them under the same names.
 */
const LISTED = 'listed-1'
const ELEMENT = 'listed-1-el-1'
const COMMUNITY = 'c0000000-0000-4000-8000-000000000001'

/**
 * Shared by communities and messages and never reset. Each call runs once per source, so the two
 * runs get different names and client ids, and the entries that use them return only parts that
 * don't depend on the count.
 */
let count = 0
const aCommunity = () => ({name: `Lamps ${++count}`, description: null, rules: null})
const aMessage = () => ({
  conversationId: 'conv_mock_dm1',
  body: 'Hello',
  clientId: `client-${++count}`,
})

/** Every operation there is: the compiler misses one that is left out. */
const CALLS: Calls = {
  // Each app numbers its pictures anew.
  content: {getIntroContent: content => content.getIntroContent().collections.map(({id}) => id)},
  flags: {
    // Listed to satisfy the type but not carried out: both sources give undefined, which is
    // compared as null.
    refresh: () => undefined,
    getBoolean: flags => flags.getBoolean('enable_maintenance'),
    getNumber: flags => flags.getNumber('android_for_you_return_refresh_seconds'),
  },
  feed: {
    getForYouFeed: feed => feed.getForYouFeed('1'),
    getFollowingFeed: feed => feed.getFollowingFeed(null),
    acknowledgeForYouViewed: feed => feed.acknowledgeForYouViewed(ELEMENT),
    getActivityUnread: feed => feed.getActivityUnread(),
    getMe: feed => feed.getMe(),
    ensureForYouFeedReady: feed => feed.ensureForYouFeedReady(),
    getMyLandingProfile: feed => feed.getMyLandingProfile(),
  },
  explore: {
    // Returns the names alone and drops the featured category, so a difference in keys or in that
    // one category doesn't count.
    getCategories: async explore =>
      (await explore.getCategories()).flatMap(({key, name}) => (key === 'featured' ? [] : name)),
    getFeaturedCollections: explore => explore.getFeaturedCollections('featured'),
    getElements: explore => explore.getElements('art', null),
  },
  shop: {
    // Compares only whether there are hero sellers, not which ones.
    getPageContent: async shop => (await shop.getPageContent('spotlight')).heroSellers.length > 0,
  },
  profile: {
    getProfile: profile => profile.getProfile('u-2'),
    getElements: profile => profile.getElements(null, null),
    searchElements: profile => profile.searchElements(null, 'a'),
    searchCollections: profile => profile.searchCollections('u-2', 'a'),
    getCollections: profile => profile.getCollections('u-2'),
    getFollowers: profile => profile.getFollowers(),
    getFollowing: profile => profile.getFollowing('u-2'),
    getBlocked: profile => profile.getBlocked(),
    saveElementsToProfile: profile => profile.saveElementsToProfile([ELEMENT]),
    // The two arguments describe the same move: the list has me-el-1 before me-el-0, and the
    // second argument puts me-el-0 after me-el-1.
    reorderElements: profile =>
      profile.reorderElements(['me-el-1', 'me-el-0'], {
        elementId: 'me-el-0',
        insertAfterElementId: 'me-el-1',
      }),
    removeElementsFromProfile: profile => profile.removeElementsFromProfile([ELEMENT]),
    setFollowing: profile => profile.setFollowing('u-3', true),
    // A blob address is answered by the fetch set up in beforeAll, so no such blob has to exist.
    // The covers further down rely on this too.
    updateAvatar: profile => profile.updateAvatar('blob:avatar'),
    setBlocked: profile => profile.setBlocked('u-paper.garden', true),
    reportUser: profile => profile.reportUser('u-4'),
  },
  search: {
    getStarters: search => search.getStarters(),
    // Only the terms are compared, not the other fields of the history items.
    getHistory: async search => (await search.getHistory()).map(({searchTerm}) => searchTerm),
    getAvailability: search => search.getAvailability(),
    getTypeahead: search => search.getTypeahead('chair'),
    // Compares the ids of the first twelve results, in order; later results and the other fields
    // may differ.
    searchElements: async search =>
      (await search.searchElements('chair', null, null)).items.slice(0, 12).map(({id}) => id),
    searchClusters: search => search.searchClusters('a', null),
    searchUsers: search => search.searchUsers('a', null),
    rememberSearchTerm: search => search.rememberSearchTerm('lamps'),
    forgetHistoryItem: search => search.forgetHistoryItem('history-1'),
    clearHistory: search => search.clearHistory(),
  },
  cluster: {
    getCluster: cluster => cluster.getCluster(LISTED),
    getElements: cluster => cluster.getElements(LISTED, null),
    getSimilarElements: cluster => cluster.getSimilarElements(LISTED),
    getSubclusters: cluster => cluster.getSubclusters('me-c-0'),
    searchElements: cluster => cluster.searchElements(LISTED, 'a'),
    setFollowing: cluster => cluster.setFollowing(LISTED, true),
    // The type of the answer is compared instead of its value, so each source may name the new
    // cluster in its own way.
    createCluster: async cluster =>
      typeof (await cluster.createCluster({name: 'Lamps', isPrivate: false})),
    updateCluster: cluster => cluster.updateCluster('me-c-0', {name: 'Chairs'}),
    setPinned: cluster => cluster.setPinned('me-c-0', true),
    setCover: cluster => cluster.setCover('me-c-0', 'blob:cover'),
    // Comes before the reorder and the move below, which both name this element in me-c-0.
    connectElements: cluster => cluster.connectElements('me-c-0', [ELEMENT]),
    // With a single element in the order there is none to insert it after, hence null.
    reorderElements: cluster =>
      cluster.reorderElements('me-c-0', [ELEMENT], {
        elementId: ELEMENT,
        insertAfterElementId: null,
      }),
    moveElements: cluster => cluster.moveElements('me-c-0', LISTED, [ELEMENT]),
    removeElements: cluster => cluster.removeElements('me-c-0', [ELEMENT]),
    detachFromParent: cluster => cluster.detachFromParent('me-c-0-s-0'),
    // Stands last in its domain because the entries above still work on me-c-0.
    deleteCluster: cluster => cluster.deleteCluster('me-c-0'),
  },
  element: {
    getElement: element => element.getElement(ELEMENT),
    getRelated: element => element.getRelated(ELEMENT, null),
    getConnectionProfiles: element => element.getConnectionProfiles(ELEMENT, null),
    getConnectionClusters: element => element.getConnectionClusters(ELEMENT, null),
    dislike: element => element.dislike(ELEMENT),
    setSourceUrl: element => element.setSourceUrl(ELEMENT, 'https://lamps.example'),
    report: element => element.report(ELEMENT, 'spam'),
    create: async element => {
      const note = {kind: 'note', text: 'Paint the door green'} as const
      const [created] = await element.create({type: 'profile'}, [note])
      // The new id is replaced by its type, while the other fields of the created element are
      // compared in full.
      return {...created, id: typeof created?.id}
    },
    recordImpressions: element => element.recordImpressions([]),
    recordView: element => element.recordView(ELEMENT, 'SEARCH', null, null),
    recordEvent: element =>
      element.recordEvent({elementId: ELEMENT, eventType: 'ELEMENT_SHARED', slateId: null}),
    deleteElement: element => element.deleteElement('me-el-2'),
  },
  activity: {
    getActivityPage: activity => activity.getActivityPage('all', null),
    getFollowSuggestions: activity => activity.getFollowSuggestions(),
    markAllRead: activity => activity.markAllRead(),
    setFollowing: activity => activity.setFollowing('u-2', true),
    dismissSuggestion: activity => activity.dismissSuggestion('u-moodwright'),
  },
  account: {
    getContentFiltering: account => account.getContentFiltering(),
    getHomeChannels: account => account.getHomeChannels(),
    getAccountDetails: account => account.getAccountDetails(),
    getEditableProfile: account => account.getEditableProfile(),
    updateContentFiltering: account =>
      account.updateContentFiltering({explicit: 'Blur', suggestive: 'Blur', aiGenerated: 'Show'}),
    setHomeChannels: account => account.setHomeChannels(['forYou', 'following']),
    saveAccountDetails: account =>
      account.saveAccountDetails({email: 'new@mail.test', birthday: null, countryCode: null}),
    // The login entry in auth uses the new password set here, so account has to stay ahead of auth
    // in this table.
    updatePassword: account =>
      account.updatePassword({password: 'a long secret', newPassword: 'a new secret'}),
    // Sends back the profile as just read with only the bio changed, so the other fields keep the
    // values of each source.
    saveProfile: async account =>
      account.saveProfile({...(await account.getEditableProfile()), bio: 'Lamps'}),
    requestAccountDeletion: account => account.requestAccountDeletion(),
  },
  contacts: {
    syncContactsBatch: contacts => contacts.syncContactsBatch({userId: 'u-me', contacts: []}),
  },
  chat: {
    getConversations: chat => chat.getConversations(),
    getConversation: chat => chat.getConversation('conv_mock_dm1'),
    getMessages: chat => chat.getMessages('conv_mock_dm1'),
    getUnreadTotal: chat => chat.getUnreadTotal(),
    searchMessages: chat => chat.searchMessages('a'),
    startDirect: chat => chat.startDirect('u-2'),
    markRead: chat => chat.markRead('conv_mock_dm1', 'conv_mock_dm1-m5'),
    sendTyping: chat => chat.sendTyping('conv_mock_dm1'),
    setReaction: chat => chat.setReaction('conv_mock_dm1-m5', '👍', true),
    sendMessage: async chat => {
      const {body, status} = await chat.sendMessage(aMessage())
      return {body, status}
    },
    // Edits a message of its own making, so the messages that other entries name stay as they
    // were. The id is needed for the edit only and isn't returned.
    editMessage: async chat => {
      const {id} = await chat.sendMessage(aMessage())
      return (await chat.editMessage(id, 'Hello again')).body
    },
    forwardMessage: async chat =>
      (await chat.forwardMessage('conv_mock_dm1-m5', 'conv_mock_dm2')).forwarded,
    // The time of the deletion differs from run to run, so only its presence is compared.
    retractMessage: async chat => {
      const {id} = await chat.sendMessage(aMessage())
      return (await chat.retractMessage(id)).deletedAt !== null
    },
    createGroup: async chat => (await chat.createGroup('Lamps', ['u-2', 'u-3'])).kind,
    renameGroup: chat => chat.renameGroup('conv_mock_group', 'Chairs'),
    addMembers: chat => chat.addMembers('conv_mock_group', ['u-4']),
    setMemberRole: chat => chat.setMemberRole('conv_mock_group', 'u-2', 'admin'),
    removeMember: chat => chat.removeMember('conv_mock_group', 'u-3'),
    // Leaves a group made for this purpose, so conv_mock_group keeps its members. Another member
    // becomes admin first, so the group isn't left without one.
    leaveGroup: async chat => {
      const {id} = await chat.createGroup('Lamps', ['u-2', 'u-3'])
      await chat.setMemberRole(id, 'u-2', 'admin')
      return chat.leaveGroup(id)
    },
    // Unsubscribes at once, so no listener outlives the call; what is compared is the result of
    // unsubscribing.
    subscribe: chat => chat.subscribe(() => {})(),
    reconnect: chat => chat.reconnect(),
  },
  comments: {
    getEngagement: comments => comments.getEngagement(ELEMENT),
    listComments: async comments => (await comments.listComments(ELEMENT)).items,
    listReplies: async comments => {
      // The id is looked up in the source under test, so the two sources may number their comments
      // differently. The entries for likes and reports do the same.
      const [comment] = (await comments.listComments(ELEMENT)).items
      return (await comments.listReplies(comment?.id ?? '')).items
    },
    createComment: async comments => (await comments.createComment(ELEMENT, 'Lovely')).body,
    setLiked: async comments => {
      const [comment] = (await comments.listComments(ELEMENT)).items
      return (await comments.setLiked(comment?.id ?? '', true)).likedByMe
    },
    reportComment: async comments => {
      const [comment] = (await comments.listComments(ELEMENT)).items
      return comments.reportComment(comment?.id ?? '')
    },
    // Deletes a comment it has just written, so the ones that were there before remain.
    deleteComment: async comments => {
      const {id} = await comments.createComment(ELEMENT, 'Oops')
      return comments.deleteComment(id)
    },
  },
  communities: {
    listCommunities: communities => communities.listCommunities(),
    getCommunity: communities => communities.getCommunity(COMMUNITY),
    // Joining comes before listJoined and leaving after it, so the list is read while the
    // membership stands.
    join: communities => communities.join(COMMUNITY),
    listJoined: communities => communities.listJoined(),
    leave: communities => communities.leave(COMMUNITY),
    listMembers: communities => communities.listMembers(COMMUNITY),
    listBans: communities => communities.listBans(COMMUNITY),
    create: async communities => (await communities.create(aCommunity())).viewerIsOwner,
    // Works on a community that the viewer has just created and so owns. The update brings yet
    // another counted name, which is why only the rules are compared.
    update: async communities => {
      const {id} = await communities.create(aCommunity())
      return (await communities.update(id, {...aCommunity(), rules: 'Be kind'})).rules
    },
    setCover: async communities => {
      const {id} = await communities.create(aCommunity())
      // The address of the cover may differ between the sources, so only its presence is compared.
      return (await communities.setCover(id, 'blob:cover')).coverUrl !== null
    },
    removePost: async communities => {
      const {id} = await communities.create(aCommunity())
      return typeof (await communities.removePost(id, 'post-1'))
    },
    // Each of the three member entries makes a community of its own, so a ban in one can't affect
    // the others.
    kick: async communities => communities.kick((await communities.create(aCommunity())).id, 'u-2'),
    ban: async communities =>
      communities.ban((await communities.create(aCommunity())).id, 'u-2', true),
    unban: async communities =>
      communities.unban((await communities.create(aCommunity())).id, 'u-2'),
  },
  auth: {
    resolveEmailPath: auth => auth.resolveEmailPath('new@mail.test'),
    getUsernameStatus: auth => auth.getUsernameStatus('lampfan'),
    suggestUsernames: auth => auth.suggestUsernames('Ines Prado'),
    getOnboardingTopics: auth => auth.getOnboardingTopics(),
    requestPasswordReset: auth => auth.requestPasswordReset('ines'),
    saveOnboardingAge: auth => auth.saveOnboardingAge('27'),
    saveOnboardingGender: auth => auth.saveOnboardingGender('Woman'),
    submitSelectedTopics: auth => auth.submitSelectedTopics(['art-0']),
    sendPhoneVerificationCode: auth => auth.sendPhoneVerificationCode('+4930123456'),
    verifyPhoneCode: auth => auth.verifyPhoneCode('123456'),
    login: auth => auth.login({identifier: 'wren', password: 'a new secret'}),
    createIncompleteSignupSession: auth =>
      auth.createIncompleteSignupSession('newer@mail.test', 'a long secret'),
    submitSignup: auth =>
      auth.submitSignup({
        email: 'newer@mail.test',
        password: 'a long secret',
        fullName: 'New Person',
        age: '27',
        gender: 'Woman',
        username: 'newperson',
      }),
    // Last of the compared calls, so none of them runs after the logout; only the checks of the
    // mock-only operations follow.
    logout: auth => auth.logout(),
  },
}

/** The service has no operation for these. */
const MOCK_ONLY = [
  'element.getConnectionProfiles',
  'element.getConnectionClusters',
  'auth.sendPhoneVerificationCode',
  'auth.verifyPhoneCode',
]

/**
 * A parameter of type never accepts calls for any repository, which lets the domains share one
 * list. The price is the cast to never where a call is made.
 */
type Call = (repository: never) => unknown
/**
 * Gives rows such as 'feed.getMe', 'feed' and the call. Rows keep the order of the table, and
 * since all tests share the same sources, what one entry writes may show in the answers of a later
 * one. Moving entries can therefore change results.
 */
const operations = (Object.keys(CALLS) as Domain[]).flatMap(domain =>
  Object.entries<Call>(CALLS[domain]).map(
    ([operation, call]) => [`${domain}.${operation}`, domain, call] as const,
  ),
)

let sources: Awaited<ReturnType<typeof openBothSources>>

// The order matters: the sources open while timers are still real, and fetch is wrapped
// afterwards, so that requests other than blobs go to whatever fetch is in place by then.
beforeAll(async () => {
  sources = await openBothSources()
  const fetchReally = globalThis.fetch
  // Each blob request gets a new Response because a body can be read only once. The picture is
  // declared further down, which works because it is read only when a request comes.
  globalThis.fetch = async (url, init) =>
    typeof url === 'string' && url.startsWith('blob:')
      ? new Response(aPicture)
      : fetchReally(url, init)
  // These three stay real because soon waits on a real setImmediate between its steps; with a
  // faked one its loop would hang.
  jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']})
}, 60_000)

afterAll(() => sources.service.stop())

const aPicture = new Blob(['a picture'], {type: 'image/png'})

it.each(operations.filter(([name]) => !MOCK_ONLY.includes(name)))(
  '%s answers alike',
  async (_name, domain, call) => {
    // One source after the other, never both at once. A call that rejects fails the test, even if
    // the other source would reject in the same way.
    const mocked = await soon(() => call(sources.fromMock[domain] as never))
    const served = await soon(() => call(sources.fromService[domain] as never))
    expect(comparable(served)).toEqual(comparable(mocked))
  },
)

it.each(operations.filter(([name]) => MOCK_ONLY.includes(name)))(
  '%s is there with the mock backend only',
  async (_name, domain, call) => {
    // An operation that resolves to undefined would fail here, so a mock-only operation has to
    // return something.
    expect(await soon(() => call(sources.fromMock[domain] as never))).toBeDefined()
    await expect(soon(() => call(sources.fromService[domain] as never))).rejects.toMatchObject({
      kind: 'not-supported',
    })
  },
)

/** Lets the mock world's pauses pass at once, but waits for the service. */
async function soon(call: () => unknown): Promise<unknown> {
  let isSettled = false
  // The async wrapper turns an error thrown straight away into a rejection, so isSettled is set in
  // that case too and the loop ends.
  const answer = (async () => call())().finally(() => {
    isSettled = true
  })
  // Keeps a rejection during the loop from being reported as unhandled. The caller still gets it,
  // because answer itself is returned.
  answer.catch(() => {})
  // Each round moves the fake clock by 500 ms and then gives real input and output a turn. A mock
  // pause of 1200 ms is over in the third round, while a request to the service takes as many
  // rounds as it needs.
  while (!isSettled) {
    await jest.advanceTimersByTimeAsync(500)
    await new Promise(resolve => setImmediate(resolve))
  }
  return answer
}

/** Time goes on between the two calls, and sizes in pixels are whole numbers only in answers. */
function comparable(answer: unknown): unknown {
  // An undefined answer becomes null, since JSON.stringify would give no text for it. Numbers are
  // rounded to two places, so 236.6667 and 236.67 count as equal. Fields that are undefined drop
  // out and equal missing ones.
  const text = JSON.stringify(answer ?? null, (_key, value: unknown) =>
    typeof value === 'number' ? Math.round(value * 100) / 100 : value,
  )
  // Only times written in the ISO form with a closing Z are replaced. A null stays null, so a time
  // that just one source gives still shows as a difference.
  return JSON.parse(text.replace(/\d{4}-\d\d-\d\dT[\d:.]+Z/g, 'some time'))
}
