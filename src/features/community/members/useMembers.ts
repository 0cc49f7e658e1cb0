import {useCallback, useEffect, useRef, useState} from 'react'
import {persistently} from '@/data/client/lists/persistently'
import type {CommunityMember} from '@/data/repositories/records/communities'
import {repositories} from '@/data/repositories/repositories'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'

export type MembersMode = 'members' | 'bans'
export type MemberRow = Pick<CommunityMember, 'user' | 'isOwner'>

type Page = {items: readonly MemberRow[]; nextCursor: string | null}

/** The members of a community page by page, or at once those whom it has banned. */
export function useMembers(communityId: string, mode: MembersMode) {
  const [list, setList] = useState<Page | null>(null)
  const [hasFailed, setFailed] = useState(false)
  const [isLoadingMore, setLoadingMore] = useState(false)
  const isAsking = useRef(false)

  const load = useCallback(() => {
    const take = (page: Page) => {
      setList(page)
      setFailed(false)
    }
    loadFirst(communityId, mode).then(take, () => setFailed(true))
  }, [communityId, mode])
  useEffect(load, [load])
  useRunOnReconnect(load, hasFailed)

  async function loadMore() {
    if (!list?.nextCursor || isAsking.current) return
    isAsking.current = true
    setLoadingMore(true)
    try {
      const {nextCursor} = list
      const page = await persistently(() =>
        repositories.communities.listMembers(communityId, nextCursor),
      )
      setList(before => ({
        items: withoutRepeated([...(before?.items ?? []), ...page.items]),
        nextCursor: page.nextCursor,
      }))
    } catch {
      // Whoever comes to the end again asks again.
    }
    isAsking.current = false
    setLoadingMore(false)
  }

  return {
    rows: list?.items ?? null,
    hasFailed,
    isLoadingMore,
    retry() {
      setFailed(false)
      load()
    },
    loadMore: () => void loadMore(),
    remove: (userId: string) =>
      setList(
        before => before && {...before, items: before.items.filter(({user}) => user.id !== userId)},
      ),
  }
}

async function loadFirst(communityId: string, mode: MembersMode): Promise<Page> {
  if (mode !== 'bans') return repositories.communities.listMembers(communityId)
  const bans = await repositories.communities.listBans(communityId)
  return {items: bans.map(({user}) => ({user, isOwner: false})), nextCursor: null}
}

/** Lists move while they are read, so that somebody can come on two pages. */
function withoutRepeated(rows: readonly MemberRow[]): MemberRow[] {
  return [...new Map(rows.map(row => [row.user.id, row])).values()]
}
