import type {ElementTileItem} from '@/data/repositories/records/elements'
import {isWebAddress} from '@/platform/outside/openInAppBrowser'

type Linked = Pick<ElementTileItem, 'link' | 'text'>

export const LINK_ELEMENT_FOOTER_HEIGHT = 24

/** Posts there are shown as they are, never as links. */
const POST_HOSTS = ['twitter.com', 'x.com']

/** The host name, without one leading "www.". */
export function getHostFromUrl(address: string | null | undefined): string | null {
  const trimmed = address?.trim()
  if (!trimmed) return null
  return parseHost(/^[a-z][a-z\d+.-]*:\/\//i.test(trimmed) ? trimmed : `https://${trimmed}`)
}

function getElementResolvedUrl({link, text}: Linked): string | null {
  return link?.url ?? (text?.kind === 'url' ? text.body : null)
}

export const isLinkElement = oncePerElement((element): boolean => {
  const address = getElementResolvedUrl(element)
  return address !== null && !isPostAddress(address)
})

/** The domain to spell large for a bare web address that has no picture. */
export const getLinkFallbackDomain = oncePerElement((element): string | null => {
  if (element.link || !isLinkElement(element)) return null
  const address = getElementResolvedUrl(element)
  return address && isWebAddress(address) ? parseHost(address) : null
})

export function hasLinkFooter(element: Linked): boolean {
  return isLinkElement(element) && getLinkFallbackDomain(element) === null
}

export function getLinkLabel(element: Linked): string {
  const title = element.link?.articleTitle?.trim()
  const address = getElementResolvedUrl(element)
  return title || (getHostFromUrl(address) ?? address?.trim() ?? 'Link')
}

/** Short domains are as large as the card allows, long ones just fit in. */
export function getDomainFontSize(domain: string, width: number): number {
  return width * Math.min(0.16, 1.1 / Math.max(1, domain.length))
}

/** Grids ask about every element they hold, for each page anew, and reading addresses takes long. */
function oncePerElement<Answer>(answer: (element: Linked) => Answer) {
  const answers = new WeakMap<Linked, Answer>()

  return (element: Linked): Answer => {
    const known = answers.get(element)
    if (known !== undefined) return known
    const found = answer(element)
    answers.set(element, found)
    return found
  }
}

function isPostAddress(address: string) {
  const host = getHostFromUrl(address)
  return POST_HOSTS.some(postHost => host === postHost || host?.endsWith(`.${postHost}`))
}

function parseHost(address: string) {
  try {
    return new URL(address).hostname.replace(/^www\./, '') || null
  } catch {
    return null
  }
}
