export {ChatThreadScreen} from './thread/ChatThreadScreen'
// Placeholder: the other screens are still to come.
export {
  PendingScreen as ActivityScreen,
  PendingScreen as ChatGroupSettingsScreen,
  PendingScreen as ChatNewScreen,
  PendingScreen as ChatScreen,
} from '@/ui/chrome'
