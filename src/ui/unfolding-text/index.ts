export {UnfoldingText} from './UnfoldingText'
