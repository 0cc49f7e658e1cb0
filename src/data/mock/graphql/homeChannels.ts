import {DEFAULT_HOME_CHANNELS} from '@/data/repositories/homeChannels'
import {getMockHomeChannels, setMockHomeChannels} from '../account'
import {listJoinedCommunities} from '../communities/mockCommunities'
import {idsOf, recordOf} from '../paging'
import {answeredAfter} from './resolvers'

export const homeChannelResolvers = answeredAfter(350, {
  HomeChannels: () => ({
    homeChannels: {
      __typename: 'HomeChannels',
      catalog: DEFAULT_HOME_CHANNELS.map(channel => ({__typename: 'HomeChannel', ...channel})),
      mine: getMockHomeChannels() ?? DEFAULT_HOME_CHANNELS.map(({key}) => key),
      communities: listJoinedCommunities().map(community => ({
        __typename: 'Community',
        ...community,
      })),
    },
  }),
  SetHomeChannels: ({input}) => {
    const channels = idsOf(recordOf(input).channels)
    setMockHomeChannels(channels)
    const setHomeChannels = {__typename: 'SetHomeChannelsResponse', success: true, channels}
    return {user: {__typename: 'UserMutationGroup', setHomeChannels}}
  },
})
