import {useTranslation} from 'react-i18next'
import {Pressable, Text} from 'react-native'
import {createStyles} from '@/platform/theme'
import {AppImage} from '@/ui/images'
import {BUBBLE_IMAGE_WIDTH, imageHeight} from './imageHeight'
import {mentionPieces} from './mentionPieces'
import type {MessageBubbleProps} from './MessageBubbleProps'
import {MessageQuote} from './MessageQuote'

const LONG_PRESS_MS = 300

/** The coloured shape with all that was sent. */
export function BubbleContent(bubble: MessageBubbleProps) {
  const styles = useStyles()
  const {message, mine, firstInRun, lastInRun, nameOf} = bubble
  const {body, image, forwarded, replyTo, status} = message
  const imageUri = message.localImageUri ?? image?.uri
  const isImageOnly = imageUri !== undefined && !body && !replyTo && !forwarded
  const corners = [
    !firstInRun && (mine ? styles.ownJoinedTop : styles.joinedTop),
    !lastInRun && (mine ? styles.ownJoinedBottom : styles.joinedBottom),
  ]

  function press() {
    if (status === 'failed') bubble.onFailedPress(message)
    else if (imageUri) bubble.onImagePress(imageUri)
  }

  return (
    <Pressable
      delayLongPress={LONG_PRESS_MS}
      onPress={press}
      onLongPress={() => bubble.onLongPress(message)}
      style={[
        styles.bubble,
        mine && styles.ownBubble,
        corners,
        isImageOnly && styles.imageOnly,
        status === 'sending' && styles.sending,
      ]}
    >
      {forwarded && <ForwardedLabel mine={mine} />}
      {replyTo && <MessageQuote {...bubble} quote={replyTo} />}
      {imageUri && (
        <AppImage
          source={imageUri}
          contentFit="cover"
          placeholder={image?.blurhash ? {blurhash: image.blurhash} : undefined}
          style={[
            {width: BUBBLE_IMAGE_WIDTH, height: imageHeight(image)},
            isImageOnly ? undefined : styles.innerImage,
          ]}
        />
      )}
      {body !== '' && (
        <Text style={[styles.body, mine && styles.ownBody]}>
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

function ForwardedLabel({mine}: {mine: boolean}) {
  const {t} = useTranslation()
  const styles = useStyles()
  return <Text style={[styles.label, mine && styles.ownLabel]}>{t('chat.forwardedLabel')}</Text>
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  bubble: {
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
  innerImage: {
    marginTop: spacing.xxs,
    marginBottom: spacing.xs,
    marginHorizontal: -spacing.xs,
    borderRadius: borderRadius.md,
  },
  label: {...typography.caption, color: colors.tertiary},
  ownLabel: {color: colors.inverted, opacity: 0.7},
  body: {...typography.large, lineHeight: 20, color: colors.primary},
  ownBody: {color: colors.inverted},
  mention: {fontWeight: '600'},
}))
