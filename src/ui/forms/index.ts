export {useLoaded} from './useLoaded'
export {useSaving} from './useSaving'
