import {POSSIBLE_TYPES} from '@/data/operations/possibleTypes'
import type {CacheUpdater, FastCacheConfig} from './config'
import {
  updateAvatar,
  updateCurrentUserAge,
  updateCurrentUserGender,
  updateUserProfileDetails,
  updateUsername,
} from './updaters/account'
import {
  updateClusterFollowState,
  updateClusterForReorderedElement,
  updateElementConnectionClustersOptimistically,
} from './updaters/clusterElements'
import {removeBannedFromCommunity, removePostFromCommunity} from './updaters/communityPosts'
import {updateUserClustersForCreatedCluster} from './updaters/createdCluster'
import {updateProfileQueriesForCreatedElement} from './updaters/createdElement'
import {removeElementsEverywhere} from './updaters/deletedElement'
import {removeFromParentCluster} from './updaters/detachedCluster'
import {asRecord, inputOf} from './updaters/input'
import {updateUserProfileBlockedState, updateUserProfileFollowState} from './updaters/people'
import {updateProfileQueriesForElementConnections} from './updaters/profileLists'

const succeeds = () => ({__typename: 'MutationResponse', success: true})

/** How changes that the user makes show in everything that is held. */
export const fastCacheConfig: FastCacheConfig = {
  possibleTypes: POSSIBLE_TYPES,
  optimistic: {
    'element.editElementsConnectionsToClusters': succeeds,
    'element.deleteElements': succeeds,
    'userFollow.create': succeeds,
    'userFollow.delete': succeeds,
    'user.blockOtherUser': succeeds,
    'user.unblockOtherUser': succeeds,
  },
  updates: {
    'cluster.create': updateUserClustersForCreatedCluster,
    'cluster.follow': onSuccess((cache, variables) =>
      updateClusterFollowState(cache, variables, true),
    ),
    'cluster.unfollow': onSuccess((cache, variables) =>
      updateClusterFollowState(cache, variables, false),
    ),
    'cluster.detachFromParent': onSuccess(removeFromParentCluster),
    'cluster.reorderElement': onSuccess(updateClusterForReorderedElement),
    'community.removePost': (cache, variables, isRemoved) => {
      if (isRemoved === true) removePostFromCommunity(cache, variables)
    },
    'community.ban': (cache, variables, isBanned) => {
      if (isBanned === true) removeBannedFromCommunity(cache, variables)
    },
    'element.createFromUrl': updateProfileQueriesForCreatedElement,
    'element.createFromText': updateProfileQueriesForCreatedElement,
    'element.editElementsConnectionsToClusters': onSuccess((cache, variables) => {
      updateElementConnectionClustersOptimistically(cache, variables)
      updateProfileQueriesForElementConnections(cache, variables)
    }),
    'element.deleteElements': onSuccess(removeElementsEverywhere),
    'userFollow.create': onSuccess((cache, variables) =>
      updateUserProfileFollowState(cache, inputOf(variables), true),
    ),
    'userFollow.delete': onSuccess((cache, variables) =>
      updateUserProfileFollowState(cache, inputOf(variables), false),
    ),
    'user.blockOtherUser': onSuccess((cache, variables) => {
      const {userId, userToBlockId} = inputOf(variables)
      updateUserProfileBlockedState(cache, userId, userToBlockId, true)
    }),
    'user.unblockOtherUser': onSuccess((cache, variables) => {
      const {userId, userToUnblockId} = inputOf(variables)
      updateUserProfileBlockedState(cache, userId, userToUnblockId, false)
    }),
    'user.setAge': onSuccess(updateCurrentUserAge),
    'user.setGender': onSuccess(updateCurrentUserGender),
    'user.updateProfile': onSuccess(updateUserProfileDetails),
    'auth.editUsername': (cache, _variables, result) => updateUsername(cache, result),
    'auth.editProfilePhoto': (cache, _variables, result) => updateAvatar(cache, result),
  },
}

function onSuccess(update: CacheUpdater): CacheUpdater {
  return (cache, variables, result, operation) => {
    if (asRecord(result).success === true) update(cache, variables, result, operation)
  }
}
