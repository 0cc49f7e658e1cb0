export {GlobalChannelPanel} from './channels/ChannelPanel'
export {HomeDrawerLayout} from './drawer/HomeDrawerLayout'
export {prewarmFeedImages} from './for-you/feedImageUrls'
export {HomeScreen} from './home/HomeScreen'
