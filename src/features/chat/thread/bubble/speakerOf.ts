import type {MessageBubbleProps} from './MessageBubbleProps'

/** Who says it, for screen readers. Whoever has left the group keeps their name. */
export function speakerOf({message, mine, nameOf}: MessageBubbleProps): string {
  const {sender, senderId} = message
  return (!mine && (sender?.name || sender?.username)) || nameOf(senderId)
}
