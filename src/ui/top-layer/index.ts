export {readFirst} from './readFirst'
export {TopLayer} from './TopLayer'
export {NOTES_PRESSES, useWayBack} from './useWayBack'
