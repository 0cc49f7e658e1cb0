export {TopLayer} from './TopLayer'
