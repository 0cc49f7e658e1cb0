import {WEBSITE_URL} from '@/platform/webLinks'

const DEEP_LINK_PREFIXES = ['tavik://', WEBSITE_URL]

export type ParsedDeepLink = {segments: string[]; query: Record<string, string>}

/** Null for a link that is not the app's, or that nobody can decode. */
export function parseDeepLink(link: string): ParsedDeepLink | null {
  const prefix = DEEP_LINK_PREFIXES.find(start => link.toLowerCase().startsWith(start))
  if (!prefix) return null
  const [address = ''] = link.slice(prefix.length).split('#')
  const [path = '', search = ''] = address.split('?')
  try {
    return {segments: parsePath(path), query: parseQuery(search)}
  } catch {
    return null
  }
}

function parsePath(path: string): string[] {
  return path.split('/').filter(Boolean).map(decodeURIComponent)
}

function parseQuery(search: string): Record<string, string> {
  const pairs = search
    .split('&')
    .filter(Boolean)
    .map(piece => {
      const [name = '', value = ''] = piece.split('=')
      return [decodeURIComponent(name), decodeURIComponent(value.replaceAll('+', ' '))]
    })
  return Object.fromEntries(pairs)
}

/** No page can be opened by a link yet, so the app goes on showing what it shows. */
export function handleDeepLink(_link: string): 'unhandled' {
  return 'unhandled'
}
