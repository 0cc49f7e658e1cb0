export {ElementGrid, type GridPage} from './ElementGrid'
export {FeedEmptyState, FeedErrorState} from './FeedMessage'
export {MasonrySkeleton} from './MasonrySkeleton'
export {useVisibleElements} from './useVisibleElements'
