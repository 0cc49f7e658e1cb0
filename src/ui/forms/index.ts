export {useFinish} from './useFinish'
export {useLoaded} from './useLoaded'
