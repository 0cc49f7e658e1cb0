import type {ChatMessage} from '@/data/repositories/records/chat'
import type {ImageSource} from '@/data/repositories/records/images'

export type MessageBubbleProps = {
  message: ChatMessage
  /** The message is the signed-in user's own. */
  mine: boolean
  myUserId: string | undefined
  showSenderName: boolean
  showAvatar: boolean
  avatar: ImageSource | null
  avatarSeed: string
  /** Whether the message starts or ends a run of one sender's messages. */
  firstInRun: boolean
  lastInRun: boolean
  retractedLabel: string
  /** What the message answers was unsent later. */
  quoteRetracted: boolean
  highlighted?: boolean
  nameOf: (userId: string) => string
  onLongPress: (message: ChatMessage) => void
  onFailedPress: (message: ChatMessage) => void
  onAvatarPress: (userId: string) => void
  onImagePress: (uri: string) => void
  onReplyPress: (messageId: string) => void
  onReactionPress: (message: ChatMessage, emoji: string) => void
}
