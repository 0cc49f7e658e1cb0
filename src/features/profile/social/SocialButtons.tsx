import {useTranslation} from 'react-i18next'
import type {StyleProp, ViewStyle} from 'react-native'
import type {ProfileSocialLinks} from '@/data/repositories/records/users'
import {IconButton, type IconButtonVariant} from '@/ui/buttons'
import {SOCIAL_NETWORKS} from '@/ui/people'
import {getSocialLinks, type SocialLinkKey} from './socialLinks'

/** As many as fit beside the other buttons. */
const MOST_BUTTONS = 2
const ICON_SIZE = 19

type SocialButtonsProps = {
  links: ProfileSocialLinks | undefined
  color: string
  variant?: IconButtonVariant
  style?: StyleProp<ViewStyle>
  onPress: (key: SocialLinkKey) => void
}

/** The first accounts that a profile names. */
export function SocialButtons({links, color, variant, style, onPress}: SocialButtonsProps) {
  const {t} = useTranslation()
  return getSocialLinks(links)
    .slice(0, MOST_BUTTONS)
    .map(key => {
      const {Icon, nameKey} = SOCIAL_NETWORKS[key]
      return (
        <IconButton
          key={key}
          variant={variant}
          style={style}
          accessibilityLabel={t(nameKey)}
          Icon={<Icon size={ICON_SIZE} color={color} />}
          onPress={() => onPress(key)}
        />
      )
    })
}
