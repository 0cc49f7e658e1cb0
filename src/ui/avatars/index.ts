export {Avatar} from './Avatar'
export {AvatarStack} from './AvatarStack'
