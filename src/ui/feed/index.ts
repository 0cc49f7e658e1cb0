export {ElementGrid, type GridPage} from './ElementGrid'
export {FeedEmptyState, FeedErrorState, FeedMessage} from './FeedMessage'
export {MasonrySkeleton} from './MasonrySkeleton'
export {useVisibleElements} from './useVisibleElements'
