import type {Client} from '@urql/core'
import {useMemo, useSyncExternalStore} from 'react'
import {useClient} from 'urql'
import {pipe, subscribe} from 'wonka'
import {type BlockedUser, GetBlockedUsersDocument} from '@/data/operations/social'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {useCurrentUser} from './session/sessionStore'

/**
 * Leaves out whom the user has blocked. The service does so, too, but a list may have been read
 * before.
 */
export function useWithoutBlocked<Item>(
  items: readonly Item[],
  personIdOf: (item: Item) => string | null | undefined,
): readonly Item[] {
  const blockedIds = useBlockedIds()
  return useMemo(
    () =>
      blockedIds.size > 0 ? items.filter(item => !blockedIds.has(personIdOf(item) ?? '')) : items,
    [items, blockedIds, personIdOf],
  )
}

/** For lists of people. */
export const idOf = ({id}: {id: string}) => id

/** Whom the user has blocked; nobody until that is known. */
export function useBlockedIds(): ReadonlySet<string> {
  const client = useClient()
  const userId = useCurrentUser()?.id ?? ''
  const {follow, read, ask} = useMemo(() => blockedBy(userId, client), [userId, client])
  const blocked = useSyncExternalStore(follow, read)
  useRunOnReconnect(ask, userId !== '' && !blocked)
  return useMemo(() => new Set(blocked?.map(({id}) => id)), [blocked])
}

/**
 * Tells of changes only. Each profile asks anew who is blocked, and `useLiveAnswer` would draw all
 * lists behind it again whenever that begins and ends.
 */
function blockedBy(userId: string, client: Client) {
  const {node} = GetBlockedUsersDocument
  const question = client.query(node, {userId}, {requestPolicy: 'cache-first'})
  let blocked: readonly BlockedUser[] | undefined

  function follow(onNews: () => void) {
    if (!userId) return () => {}
    return pipe(
      question,
      subscribe(({data}) => {
        blocked = data?.blockedUsers?.items ?? blocked
        onNews()
      }),
    ).unsubscribe
  }
  // What is known already holds from the first frame on.
  follow(() => {})()

  return {
    follow,
    read: () => blocked,
    ask: () => void client.query(node, {userId}, {requestPolicy: 'network-only'}).toPromise(),
  }
}
