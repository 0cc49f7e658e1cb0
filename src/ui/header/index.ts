export {type HeaderChrome, headerListId, useCollapsibleHeader} from './useCollapsibleHeader'
export {useCollapsibleHeaderList} from './useCollapsibleHeaderList'
