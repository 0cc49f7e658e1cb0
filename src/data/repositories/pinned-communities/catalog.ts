import type {Community} from '../records/communities'

export type PinnedCommunity = Pick<
  Community,
  'id' | 'name' | 'avatarUrl' | 'coverUrl' | 'viewerIsOwner' | 'viewerIsBanned' | 'memberCount'
> & {
  owner: {id: string; name: string; username: string | null; avatarUrl: string | null} | null
}

/** The communities met on this phone; the lists hold ids. */
export type Catalog = {
  known: ReadonlyMap<string, PinnedCommunity>
  /** Those the user has joined, the own ones first. */
  order: readonly string[]
  others: readonly string[]
}

export const EMPTY_CATALOG: Catalog = {known: new Map(), order: [], others: []}

export function toPinned({owner, ...community}: Community): PinnedCommunity {
  const {id, name, avatarUrl, coverUrl, viewerIsOwner, viewerIsBanned, memberCount} = community
  return {
    id,
    name,
    avatarUrl,
    coverUrl,
    viewerIsOwner,
    viewerIsBanned,
    memberCount,
    owner: owner && {
      id: owner.id,
      name: owner.fullName || owner.username || '',
      username: owner.username,
      avatarUrl: owner.avatarUrl,
    },
  }
}

export function withKnown(catalog: Catalog, communities: readonly PinnedCommunity[]): Catalog {
  const known = new Map(catalog.known)
  for (const community of communities) known.set(community.id, community)
  return {...catalog, known}
}

/** Takes over the service's list; known communities keep their places, new ones come last. */
export function withServerList(catalog: Catalog, list: readonly Community[]): Catalog {
  const {known} = withKnown(catalog, list.map(toPinned))
  const joined = list.filter(({viewerIsMember}) => viewerIsMember).map(({id}) => id)
  const notJoined = list.filter(({viewerIsMember}) => !viewerIsMember).map(({id}) => id)

  const order = new Set([...catalog.order, ...joined])
  for (const id of notJoined) order.delete(id)
  const others = new Set([...catalog.others, ...notJoined])
  for (const id of order) others.delete(id)
  return {known, order: ownFirst([...order], known), others: [...others]}
}

export function withMembership(catalog: Catalog, community: Community, isMember: boolean): Catalog {
  const {known, order, others} = withKnown(catalog, [toPinned(community)])
  const {id} = community
  const append = (list: readonly string[], isWanted: boolean) => [
    ...list.filter(other => other !== id),
    ...(isWanted ? [id] : []),
  ]
  return {
    known,
    order: ownFirst(append(order, isMember), known),
    others: append(others, !isMember),
  }
}

function ownFirst(ids: readonly string[], known: Catalog['known']): string[] {
  const isOwn = (id: string) => known.get(id)?.viewerIsOwner === true
  return [...ids.filter(isOwn), ...ids.filter(id => !isOwn(id))]
}
