import {useTheme} from '@/platform/theme'
import {createIcon, type TabIconProps} from './createIcon'

const ChatBubble = createIcon<TabIconProps & {background: string}>('ChatTabIcon')

/** The dots of the focused bubble take the theme's background, so that they read as holes. */
export function ChatTabIcon(props: TabIconProps) {
  return <ChatBubble {...props} background={useTheme().colors.background} />
}
