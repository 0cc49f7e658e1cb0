export {saveToCameraRoll} from './saveToCameraRoll'
export {usePickPhoto} from './usePickPhoto'
