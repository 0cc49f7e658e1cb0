import {fromApiLevel} from '@/data/repositories/contentFiltering'
import {NO_IMAGE} from '@/data/repositories/records/images'
import {
  applyMockAccountDetailsUpdate,
  applyMockContentFiltering,
  startMockAccount,
  getMockContentFiltering,
  updateMockProfile,
} from '../account'
import {setClusterFollowed} from '../clusters/clusterDetails'
import {
  connectToCluster,
  deleteMockCluster,
  mockClusterElements,
  moveBetweenClusters,
  removeElementFromAllClusters,
  removeFromCluster,
  reorderClusterElements,
} from '../clusters/clusterElements'
import {addOwnCluster, changeOwnCluster} from '../clusters/ownClusters'
import {leaveAllMockCommunities} from '../communities/mockCommunities'
import {publishMockPost, removeElementFromPosts} from '../communities/posts'
import {removeFromHistory} from '../creator/elementHistory'
import {remember} from '../elements'
import {placeCreatedElements} from '../elementView/createdElements'
import {forgetSaved, setMockSourceUrl} from '../elementView/details'
import {idsOf, recordOf, textOf, type Variables} from '../paging'
import {ME, mockMeAccount, mockPartnerSession} from '../people'
import {setMockActivityRead} from '../profiles/activityUnread'
import {takeOffMyCover} from '../profiles/covers'
import {
  getMyElements,
  removeMyElement,
  reorderMyElements,
  saveToMyProfile,
} from '../profiles/myElements'
import {mockOtherProfileDetails} from '../profiles/profiles'
import {blockUser, forgetRelations, setUserFollowed, unblockUser} from '../profiles/relations'
import {mockUploadUri} from '../uploads'

type Change = (input: Variables, answer: Record<string, unknown>) => void

/** What a mutation leaves behind once it was answered; a failed one changes nothing. */
export const MOCK_CHANGES: Record<string, Change> = {
  FollowCluster: ({clusterId}) => setClusterFollowed(textOf(clusterId), true),
  UnfollowCluster: ({clusterId}) => setClusterFollowed(textOf(clusterId), false),
  CreateCluster: createCluster,
  EditCluster: editCluster,
  DeleteClusters: ({clusterIds}) => idsOf(clusterIds).forEach(deleteMockCluster),
  DetachClusterFromParent: ({clusterId}) =>
    changeOwnCluster(textOf(clusterId), {parentId: undefined}),
  PinClusterToProfile: ({clusterId}) => changeOwnCluster(textOf(clusterId), {isPinned: true}),
  UnpinClusterFromProfile: ({clusterId}) => changeOwnCluster(textOf(clusterId), {isPinned: false}),
  ReorderClusterElement: reorderElement,
  EditElementsConnectionsToClusters: editConnections,

  CreateElementFromText: (input, answer) => createElement('note', input.text, input, answer),
  CreateElementFromUrl: (input, answer) => createElement('url', input.sourceUrl, input, answer),
  DeleteElements: ({elementIds}) => idsOf(elementIds).forEach(deleteElement),
  SetElementSourceUrl: ({elementId, url}) => setMockSourceUrl(textOf(elementId), textOf(url)),

  FollowUser: ({followeeId}) => setUserFollowed(textOf(followeeId), true),
  UnfollowUser: ({followeeId}) => setUserFollowed(textOf(followeeId), false),
  BlockOtherUser: ({userToBlockId}) => {
    const {id, name, username, avatar, isVerified} = mockOtherProfileDetails(textOf(userToBlockId))
    blockUser({id, name, username, avatar, isVerified, isFollowed: false})
  },
  UnblockOtherUser: ({userToUnblockId}) => unblockUser(textOf(userToUnblockId)),
  MarkAllActivitiesAsRead: setMockActivityRead,

  EditProfilePhoto: ({avatarUrl, uploadId}) => {
    const uri = textOf(avatarUrl) || mockUploadUri(uploadId)
    if (uri) ME.avatar = {uri}
  },
  EditUsername: ({username}) => updateMockProfile({username}),
  UpdateProfile: input => {
    updateMockProfile(input)
    applyMockAccountDetailsUpdate(input)
  },
  UpdateContentFilteringSettings: ({settings}) => {
    const {explicit, suggestive, aiGenerated} = recordOf(settings)
    const held = getMockContentFiltering()
    applyMockContentFiltering({
      explicit: fromApiLevel(textOf(explicit), held.explicit),
      suggestive: fromApiLevel(textOf(suggestive), held.suggestive),
      aiGenerated: fromApiLevel(textOf(aiGenerated), held.aiGenerated),
    })
  },

  Register: () => {
    mockMeAccount.signedUpAt = new Date().toISOString()
    startMockAccount()
    forgetRelations()
    leaveAllMockCommunities()
  },
  Onboard: ({username}) => updateMockProfile({username}),
  Login: ({identifier}) => {
    mockPartnerSession.active = textOf(identifier).toLowerCase().includes('partner')
  },
}

function createCluster(input: Variables, {cluster}: Record<string, unknown>) {
  const {id, name, isPrivate} = recordOf(recordOf(cluster).create)
  const parentId = textOf(input.parentClusterId) || undefined
  addOwnCluster(textOf(id), {name: textOf(name), isPrivate: isPrivate === true, parentId})
}

function editCluster({id, name, description, isPrivate, coverImageUrl, coverUploadId}: Variables) {
  const coverUri = textOf(coverImageUrl) || mockUploadUri(coverUploadId)
  changeOwnCluster(textOf(id), {
    ...(typeof name === 'string' && {name}),
    ...(typeof description === 'string' && {description}),
    ...(typeof isPrivate === 'boolean' && {isPrivate}),
    ...(coverUri && {coverUri}),
  })
}

/** The profile's own elements count as a collection too. */
const MY_PUBLIC_CLUSTER = `public-${ME.id}`

function reorderElement({clusterId, elementId, insertAfterElementId}: Variables) {
  const id = textOf(clusterId)
  const isProfile = id === MY_PUBLIC_CLUSTER
  const before = (isProfile ? getMyElements() : mockClusterElements(id)).map(element => element.id)
  const moved = textOf(elementId)
  const others = before.filter(other => other !== moved)
  const place = others.indexOf(textOf(insertAfterElementId)) + 1
  const order = [...others.slice(0, place), moved, ...others.slice(place)]
  if (isProfile) reorderMyElements(order)
  else reorderClusterElements(id, order)
}

function editConnections(input: Variables) {
  const elementIds = idsOf(input.elementIds)
  const connected = idsOf(input.clusterIdsToConnect)
  const disconnected = idsOf(input.clusterIdsToDisconnect)
  const [from] = disconnected
  const [to] = connected
  const profileTakesPart = [...connected, ...disconnected].includes(MY_PUBLIC_CLUSTER)
  // Moving takes along only what the first collection holds.
  if (from !== undefined && to !== undefined && !profileTakesPart) {
    return moveBetweenClusters(from, to, elementIds)
  }
  for (const id of disconnected) {
    if (id === MY_PUBLIC_CLUSTER) elementIds.forEach(removeMyElement)
    else removeFromCluster(id, elementIds)
  }
  for (const id of connected) {
    if (id === MY_PUBLIC_CLUSTER) saveToMyProfile(elementIds)
    else connectToCluster(id, elementIds)
  }
}

function createElement(
  kind: 'note' | 'url',
  body: unknown,
  {clusterId, post}: Variables,
  answer: Record<string, unknown>,
) {
  const {createFromText, createFromUrl} = recordOf(answer.element)
  const id = textOf(recordOf(createFromText ?? createFromUrl).id)
  const text = {kind, body: textOf(body)}
  const tile = {id, image: NO_IMAGE, aspectRatio: 1, mediaCount: 1, isVideo: false, text}
  placeCreatedElements(textOf(clusterId) || null, [remember(tile)])
  if (post) publishMockPost([id], recordOf(post))
}

function deleteElement(id: string) {
  removeMyElement(id)
  removeElementFromAllClusters(id)
  removeElementFromPosts(id)
  removeFromHistory(id)
  takeOffMyCover(id)
  forgetSaved(id)
}
