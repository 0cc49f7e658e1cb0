export {GlobalCommunityPicker} from './picker/GlobalCommunityPicker'
// Placeholder: the tab has further pages, and the screens are still to come.
export {SpotlightPage as CommunityTabScreen} from './shop/SpotlightPage'
export {
  PendingScreen as CommunityEditScreen,
  PendingScreen as CommunityMembersScreen,
  PendingScreen as CommunityScreen,
} from '@/ui/chrome'
