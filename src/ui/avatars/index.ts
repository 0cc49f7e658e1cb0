export {Avatar} from './Avatar'
export {AVATAR_STACK_HEIGHT, AvatarStack} from './AvatarStack'
