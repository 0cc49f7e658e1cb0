export {ScrollableTopTabBar} from './ScrollableTopTabBar'
export type {TabRectangle, TopTab} from './TopTabButton'
