export {CommunityScreen} from './page/CommunityScreen'
export {GlobalCommunityPicker} from './picker/GlobalCommunityPicker'
export {CommunityTabScreen} from './tab/CommunityTabScreen'
// Placeholder: the screens are still to come.
export {
  PendingScreen as CommunityEditScreen,
  PendingScreen as CommunityMembersScreen,
} from '@/ui/chrome'
