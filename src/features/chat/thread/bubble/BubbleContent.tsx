import {useTranslation} from 'react-i18next'
import {Pressable, Text} from 'react-native'
import {i18n} from '@/platform/localisation'
import {createStyles} from '@/platform/theme'
import {playHaptic} from '@/platform/touch-and-keys/haptics'
import {swallowClick} from '@/platform/touch-and-keys/swallowClick'
import {BubblePicture} from './BubblePicture'
import {mentionPieces} from './mentionPieces'
import type {MessageBubbleProps} from './MessageBubbleProps'
import {MessageQuote} from './MessageQuote'
import {speakerOf} from './speakerOf'

const LONG_PRESS_MS = 300

/** The coloured shape with all that was sent. */
export function BubbleContent(bubble: MessageBubbleProps) {
  const styles = useStyles()
  const {message, mine, firstInRun, lastInRun, nameOf} = bubble
  const {body, forwarded, replyTo, status} = message
  const senderName = speakerOf(bubble)
  const imageUri = message.localImageUri ?? message.image?.uri
  const isImageOnly = imageUri !== undefined && !body && !replyTo && !forwarded
  const corners = [
    !firstInRun && (mine ? styles.ownJoinedTop : styles.joinedTop),
    !lastInRun && (mine ? styles.ownJoinedBottom : styles.joinedBottom),
  ]

  function press() {
    if (status === 'failed') bubble.onFailedPress(message)
    else if (imageUri) bubble.onImagePress(imageUri)
  }

  const openMenu = menuOf(bubble)
  function hold() {
    if (!openMenu) return
    playHaptic('light')
    swallowClick()
    openMenu(message)
  }

  const menu = openMenu && {
    // The hook would follow the language for each of many rows, which takes its time.
    accessibilityActions: [{name: 'longpress', label: i18n.t('a11y.menu')}],
    onAccessibilityAction: () => openMenu(message),
  }

  return (
    <Pressable
      delayLongPress={LONG_PRESS_MS}
      // Else screen readers take it for one thing, and miss the quote and the picture.
      accessible={false}
      focusable={false}
      onPress={event => {
        // Keys cannot hold, and in browsers they reach the bubble all the same.
        if ('key' in event && status === 'sent') bubble.onLongPress(message)
        else press()
      }}
      onLongPress={hold}
      style={[
        styles.bubble,
        mine && styles.ownBubble,
        corners,
        isImageOnly && styles.imageOnly,
        status === 'sending' && styles.sending,
      ]}
    >
      {forwarded && <ForwardedLabel mine={mine} />}
      {replyTo && (
        <MessageQuote
          {...bubble}
          quote={{...replyTo, deleted: replyTo.deleted || bubble.quoteRetracted}}
          onLongPress={hold}
        />
      )}
      {imageUri && (
        <BubblePicture
          {...menu}
          message={message}
          senderName={senderName}
          isAlone={isImageOnly}
          delayLongPress={LONG_PRESS_MS}
          onPress={press}
          onLongPress={hold}
        />
      )}
      {body !== '' && (
        <Text
          {...menu}
          accessibilityLabel={`${senderName}: ${body}`}
          style={[styles.body, mine && styles.ownBody]}
        >
          {mentionPieces(body, message.mentionUserIds.map(nameOf)).map(({text, isMention}, index) =>
            isMention ? (
              <Text key={index} style={styles.mention}>
                {text}
              </Text>
            ) : (
              text
            ),
          )}
        </Text>
      )}
    </Pressable>
  )
}

/** A picture has no words to copy: until it is there, it can at most be sent again. */
function menuOf({message: {status, body}, onLongPress, onFailedPress}: MessageBubbleProps) {
  if (status === 'sent' || body !== '') return onLongPress
  return status === 'failed' ? onFailedPress : undefined
}

function ForwardedLabel({mine}: {mine: boolean}) {
  const {t} = useTranslation()
  const styles = useStyles()
  return <Text style={[styles.label, mine && styles.ownLabel]}>{t('chat.forwardedLabel')}</Text>
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  bubble: {
    // Browsers would make room for a long address beyond the edge of the screen.
    maxWidth: '100%',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.elevated,
  },
  ownBubble: {backgroundColor: colors.surfaceInverted},
  joinedTop: {borderTopLeftRadius: borderRadius.xs},
  joinedBottom: {borderBottomLeftRadius: borderRadius.xs},
  ownJoinedTop: {borderTopRightRadius: borderRadius.xs},
  ownJoinedBottom: {borderBottomRightRadius: borderRadius.xs},
  imageOnly: {overflow: 'hidden', paddingVertical: 0, paddingHorizontal: 0},
  sending: {opacity: 0.6},
  label: {...typography.caption, color: colors.tertiary},
  ownLabel: {color: colors.inverted, opacity: 0.7},
  body: {...typography.large, lineHeight: 20, color: colors.primary},
  ownBody: {color: colors.inverted},
  mention: {fontWeight: '600'},
}))
