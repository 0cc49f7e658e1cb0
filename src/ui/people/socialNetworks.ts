import type {ComponentType} from 'react'
import type {TextKey} from '@/i18n/texts'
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

type SocialNetwork = {Icon: ComponentType<IconProps>; nameKey: TextKey}

/** Some go by another name in China. */
export const SOCIAL_NETWORKS = {
  tiktok: {Icon: TikTokIcon, nameKey: 'settings.socialApp.tiktok'},
  wechat: {Icon: ProfileWeChatIcon, nameKey: 'settings.socialApp.wechat'},
  dovi: {Icon: DoviIcon, nameKey: 'settings.socialApp.dovi'},
  qq: {Icon: QQIcon, nameKey: 'settings.socialApp.qq'},
  telegram: {Icon: TelegramIcon, nameKey: 'settings.socialApp.telegram'},
  instagram: {Icon: InstagramIcon, nameKey: 'settings.socialApp.instagram'},
  twitter: {Icon: XIcon, nameKey: 'settings.socialApp.x'},
  facebook: {Icon: FacebookIcon, nameKey: 'settings.socialApp.facebook'},
  spotify: {Icon: SpotifyIcon, nameKey: 'settings.socialApp.spotify'},
} as const satisfies Record<string, SocialNetwork>
