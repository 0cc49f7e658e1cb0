export {CustomRefreshControl} from './CustomRefreshControl'
export {RefreshLoader} from './RefreshLoader'
export {useTouchClaim} from './useTouchClaim'
