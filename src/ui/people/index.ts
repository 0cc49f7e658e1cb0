export {PersonRow} from './PersonRow'
