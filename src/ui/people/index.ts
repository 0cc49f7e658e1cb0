export {FollowButton} from './FollowButton'
export {PersonRow} from './PersonRow'
export {SOCIAL_NETWORKS} from './socialNetworks'
