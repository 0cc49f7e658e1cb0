import {Text} from 'react-native'
import {createStyles} from '@/platform/theme'
import {BUBBLE_AVATAR_SIZE, MessageBubble} from './bubble/MessageBubble'
import type {MessageBubbleProps} from './bubble/MessageBubbleProps'

type MessageRowProps = MessageBubbleProps & {
  /** The time above the first message after a pause. */
  time: string | undefined
  /** What became of the user's newest message. */
  fate: string | undefined
}

export function MessageRow({time, fate, ...bubble}: MessageRowProps) {
  const styles = useStyles()
  const hasFailed = bubble.message.status === 'failed'
  return (
    <>
      {time && <Text style={[styles.caption, styles.time]}>{time}</Text>}
      <MessageBubble {...bubble} />
      {fate && (
        <Text style={[styles.caption, styles.fate, hasFailed && styles.failed]}>{fate}</Text>
      )}
    </>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  caption: {...typography.caption, color: colors.tertiary},
  time: {marginVertical: spacing.sm, textAlign: 'center'},
  // In line with the user's bubbles, which have an avatar beside them.
  fate: {
    marginTop: spacing.xxs,
    marginBottom: spacing.xs,
    marginRight: spacing.md + BUBBLE_AVATAR_SIZE + spacing.xs,
    textAlign: 'right',
  },
  failed: {color: colors.alert},
}))
