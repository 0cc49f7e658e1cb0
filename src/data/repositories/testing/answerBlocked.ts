import {service} from './service'

/** For tests: whom the user has blocked from now on, as far as the service knows. */
export function answerBlocked(...ids: string[]) {
  const items = ids.map(id => ({
    __typename: 'User',
    id,
    username: id,
    fullName: id,
    avatarUrl: null,
    isVerifiedProfile: false,
  }))
  service.answers({GetBlockedUsers: {blockedUsers: {__typename: 'UserList', items}}})
}
