import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, type PressableProps} from 'react-native'
import type {ChatMessage} from '@/data/repositories/records/chat'
import {createStyles} from '@/platform/theme'
import {AppImage} from '@/ui/images'
import {BUBBLE_IMAGE_WIDTH, imageHeight} from './imageHeight'

type BubblePictureProps = Omit<PressableProps, 'style'> & {
  message: ChatMessage
  senderName: string
  /** Nothing else is in the bubble, which then gives the picture its corners. */
  isAlone: boolean
}

export function BubblePicture({message, senderName, isAlone, ...presses}: BubblePictureProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {image, localImageUri} = message
  // The phone's own picture stands in until the service's, which takes its place, has come.
  const [firstUri] = useState(localImageUri)
  const blurHash = image?.blurhash ? {blurhash: image.blurhash} : undefined

  return (
    <Pressable {...presses} role="button" accessibilityLabel={`${senderName}: ${t('chat.photo')}`}>
      <AppImage
        source={localImageUri ?? image?.uri}
        contentFit="cover"
        placeholder={firstUri && !localImageUri ? {uri: firstUri} : blurHash}
        placeholderContentFit="cover"
        style={[
          {width: BUBBLE_IMAGE_WIDTH, height: imageHeight(image)},
          !isAlone && styles.innerImage,
        ]}
      />
    </Pressable>
  )
}

const useStyles = createStyles(({borderRadius, spacing}) => ({
  innerImage: {
    marginTop: spacing.xxs,
    marginBottom: spacing.xs,
    marginHorizontal: -spacing.xs,
    borderRadius: borderRadius.md,
  },
}))
