export {usePickPhoto} from './usePickPhoto'
