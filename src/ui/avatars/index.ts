export {Avatar, type AvatarSize} from './Avatar'
export {AvatarStack} from './AvatarStack'
export {defaultAvatarColor, defaultAvatarHue} from './defaultAvatar'
export {DefaultAvatarFill} from './DefaultAvatarFill'
