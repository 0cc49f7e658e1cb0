export {readFirst} from './readFirst'
export {TopLayer} from './TopLayer'
