export {useLoaded} from './useLoaded'
