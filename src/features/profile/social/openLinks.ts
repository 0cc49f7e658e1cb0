import type {ProfileSocialLinks} from '@/data/repositories/records/users'
import {openInAppBrowser} from '@/platform/openInAppBrowser'
import {copyLink} from '@/ui/feedback'
import {normalizeUrl, type SocialLinkKey, socialTarget} from './socialLinks'

/** Opens nothing but web pages, whatever other people have typed. Never rejects, like the others. */
export async function openWebsite(text: string): Promise<void> {
  await openInAppBrowser(normalizeUrl(text))
}

export async function openSocialLink(links: ProfileSocialLinks, key: SocialLinkKey): Promise<void> {
  const target = socialTarget(links, key)
  if (!target) return
  if ('address' in target) await openInAppBrowser(target.address)
  else await copyLink(target.name, `toast.${key}Copied`).catch(() => {})
}
