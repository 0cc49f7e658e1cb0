export {ProfileScreen} from './ProfileScreen'
// Placeholder: the other screens are still to come.
export {
  PendingScreen as AllElementsScreen,
  PendingScreen as CreatorStatsScreen,
  PendingScreen as ElementHistoryScreen,
  PendingScreen as ProfileConnectionsScreen,
} from '@/ui/chrome'
