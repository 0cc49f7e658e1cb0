export {getHomeHeaderSnapTarget} from './headerMotion'
export {type HeaderChrome, headerListId, useCollapsibleHeader} from './useCollapsibleHeader'
export {useCollapsibleHeaderList} from './useCollapsibleHeaderList'
