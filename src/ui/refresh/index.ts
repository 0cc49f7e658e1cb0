export {CustomRefreshControl} from './CustomRefreshControl'
export {RefreshLoader} from './RefreshLoader'
