import type {ProfileSocialLinks} from '@/data/repositories/records/users'
import type {TextKey} from '@/i18n/texts'
import {openInAppBrowser} from '@/platform/outside/openInAppBrowser'
import {copyLink} from '@/ui/feedback'
import {normalizeUrl, type SocialLinkKey, socialTarget} from './socialLinks'

/** The networks that have names to copy, but no pages. */
const COPIED: {[Network in SocialLinkKey]?: TextKey} = {
  wechat: 'toast.wechatCopied',
  dovi: 'toast.doviCopied',
  qq: 'toast.qqCopied',
}

/** Opens nothing but web pages, whatever other people have typed. Never rejects, like the others. */
export async function openWebsite(text: string): Promise<void> {
  await openInAppBrowser(normalizeUrl(text))
}

export async function openSocialLink(links: ProfileSocialLinks, key: SocialLinkKey): Promise<void> {
  const target = socialTarget(links, key)
  if (!target) return
  if ('address' in target) await openInAppBrowser(target.address)
  else await copyLink(target.name, COPIED[key]).catch(() => {})
}
