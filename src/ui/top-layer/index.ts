export {readFirst} from './readFirst'
export {TopLayer} from './TopLayer'
export {useGoingOn} from './useGoingOn'
export {NOTES_PRESSES, useWayBack} from './useWayBack'
