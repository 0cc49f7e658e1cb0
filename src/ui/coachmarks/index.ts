export {completeCoachmark, useCoachmarkCompleted} from './completion'
export {HoldToSaveCoachmark} from './HoldToSaveCoachmark'
export {SwipeUpCoachmark} from './SwipeUpCoachmark'
export {useScreenReaderOn} from './useScreenReaderOn'
