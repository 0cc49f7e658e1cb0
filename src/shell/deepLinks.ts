import {WEBSITE_URL} from '@/platform/outside/webLinks'

export type ParsedDeepLink = {segments: string[]; query: Record<string, string>}

/** Null for a link that is not the app's, or that nobody can decode. */
export function parseDeepLink(link: string): ParsedDeepLink | null {
  const place = placeIn(link, 'tavik://') ?? placeIn(link, WEBSITE_URL)
  if (place === undefined) return null
  const [address = ''] = place.split('#')
  const [path = '', search = ''] = address.split('?')
  try {
    return {segments: parsePath(path), query: parseQuery(search)}
  } catch {
    return null
  }
}

function placeIn(link: string, start: string): string | undefined {
  const place = link.slice(start.length)
  // Longer names of hosts that begin like ours are other people's.
  const isWhole = start.endsWith('/') || /^([/?#]|$)/.test(place)
  return link.toLowerCase().startsWith(start) && isWhole ? place : undefined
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
