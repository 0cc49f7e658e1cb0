import type {ComponentType} from 'react'
import {
  DoviIcon,
  FacebookIcon,
  type IconProps,
  InstagramIcon,
  ProfileWeChatIcon,
  QQIcon,
  SpotifyIcon,
  TelegramIcon,
  TikTokIcon,
  XIcon,
} from '@/ui/icons'
import type {SocialLinkKey} from './socialLinks'

export const SOCIAL_ICONS: Record<SocialLinkKey, ComponentType<IconProps>> = {
  tiktok: TikTokIcon,
  wechat: ProfileWeChatIcon,
  dovi: DoviIcon,
  qq: QQIcon,
  telegram: TelegramIcon,
  instagram: InstagramIcon,
  twitter: XIcon,
  facebook: FacebookIcon,
  spotify: SpotifyIcon,
}

/** Names are the same in every language. */
export const SOCIAL_LABELS: Record<SocialLinkKey, string> = {
  tiktok: 'TikTok',
  wechat: 'WeChat',
  dovi: 'Dovi',
  qq: 'QQ',
  telegram: 'Telegram',
  instagram: 'Instagram',
  twitter: 'X',
  facebook: 'Facebook',
  spotify: 'Spotify',
}
