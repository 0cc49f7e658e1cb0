import {Routes} from '@/platform/pages/routes'

type Route = {key: string; name: string}

/** How many pages lie above one, whichever they are; none above a page that is leaving. */
export function countPagesAbove(stack: readonly Route[], key: string): number {
  const place = stack.findIndex(route => route.key === key)
  return place < 0 ? 0 : stack.length - 1 - place
}

/** How many viewers lie right below a page, each opened from the one beneath it. */
export function countViewersBelow(stack: readonly Route[], key: string): number {
  const place = stack.findIndex(route => route.key === key)
  const below = stack.slice(0, Math.max(place, 0))
  const lastOther = below.findLastIndex(({name}) => name !== Routes.ELEMENTS_VIEWER)
  return below.length - 1 - lastOther
}
