export {ACTION_CONTAINER_WIDTH_RATIO, ConnectionListItem} from './ConnectionListItem'
export {FollowButton} from './FollowButton'
export {PersonRow} from './PersonRow'
export {SOCIAL_NETWORKS} from './socialNetworks'
