import type {ProfileSocialLinks} from '@/data/repositories/records/users'

/** What a profile may name an account by, the one that decides first; in the order of the buttons. */
const FIELDS = {
  tiktok: ['tikTok', 'tiktokUrl'],
  wechat: ['wechat'],
  dovi: ['dovi'],
  qq: ['qq'],
  telegram: ['telegram'],
  instagram: ['instagram', 'instagramUrl'],
  twitter: ['twitter', 'twitterUrl'],
  facebook: ['facebook'],
  spotify: ['spotify'],
} as const satisfies Record<string, readonly (keyof ProfileSocialLinks)[]>

export type SocialLinkKey = keyof typeof FIELDS

const KEYS = Object.keys(FIELDS) as SocialLinkKey[]

/** Where a network shows its people; the rest of the address is a name. */
const PAGES: {[Network in SocialLinkKey]?: {host: string; path?: string}} = {
  tiktok: {host: 'www.tiktok.com', path: '@'},
  telegram: {host: 't.me'},
  instagram: {host: 'www.instagram.com'},
  twitter: {host: 'x.com'},
  facebook: {host: 'www.facebook.com'},
  spotify: {host: 'open.spotify.com', path: 'user/'},
}

const WEB_ADDRESS = /^https?:\/\//i
const BARE_DOMAIN = /^([a-z0-9.-]+\.[a-z]{2,})(\/.*)?$/i

/** The networks on which a profile names an account. */
export function getSocialLinks(links: ProfileSocialLinks | undefined): SocialLinkKey[] {
  return KEYS.filter(key => FIELDS[key].some(field => links?.[field]))
}

/** Leads to a page, or to a name that has to be copied, as the network has no pages. */
export type SocialTarget = {address: string} | {name: string}

/** Null for an account that is blank. A full link goes before a name. */
export function socialTarget(links: ProfileSocialLinks, key: SocialLinkKey): SocialTarget | null {
  const values = FIELDS[key].map(field => links[field]?.trim())
  const value = values.findLast(Boolean)
  if (!value) return null
  const page = PAGES[key]
  return page ? {address: addressOf(value, page)} : {name: value}
}

function addressOf(value: string, network: {host: string; path?: string}) {
  if (WEB_ADDRESS.test(value)) return value
  const [, host, path] = BARE_DOMAIN.exec(value) ?? []
  // Names may hold dots: jane.doe is a person here, and a stranger's site elsewhere.
  if (host && (path || bareHost(host) === bareHost(network.host))) return `https://${value}`
  return `https://${network.host}/${network.path ?? ''}${value.replace(/^@/, '')}`
}

const bareHost = (host: string) => host.toLowerCase().replace(/^www\./, '')

/** What to open for a web site as people type it. */
export function normalizeUrl(text: string): string {
  const value = text.trim()
  return BARE_DOMAIN.test(value) ? `https://${value}` : value
}
