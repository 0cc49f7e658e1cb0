import {useState} from 'react'
import {awaitNetwork} from '@/platform/connection/network'
import {createStore} from '@/platform/createStore'
import type {ChangeOutcome} from './changeQueue'
import {followQueue} from './followQueue'
import {repositories} from './repositories'
import {onSignOut} from './session/onSignOut'

type Followable = {id: string; isFollowed: boolean}
type Follows = Readonly<Record<string, {isFollowed: boolean}>>

/** Whom and what the user follows, by id, as far as any screen has changed or read it by itself. */
const useFollows = createStore((): {follows: Follows} => ({follows: {}}))
/** As the page found them that was the last to open. */
let latestFound: Follows = {}
const queues = new Map<string, ReturnType<typeof followQueue>>()

onSignOut(() => {
  // What waits its turn would go out in the name of the next user.
  for (const queue of queues.values()) queue.restart(false)
  queues.clear()
  useFollows.setState({follows: {}})
})

function showFollow(id: string, isFollowed: boolean) {
  const known = useFollows.getState().follows[id]
  // Lists would be drawn again for what all of them show already.
  if (known?.isFollowed === isFollowed && known !== latestFound[id]) return
  useFollows.setState(({follows}) => ({follows: {...follows, [id]: {isFollowed}}}))
}

/**
 * What the user wants to follow goes before what a list has read, in every list at once; only a
 * refusal takes it back. A page that opens later reads anew, and may know of another phone's changes.
 * For people, unless told otherwise.
 */
export function useFollowWishes(
  setFollowing = (id: string, follow: boolean) => repositories.profile.setFollowing(id, follow),
  read = (id: string): Promise<Followable> => repositories.profile.getProfile(id),
) {
  const wishes = useFollows(({follows}) => follows)
  const [earlierWishes] = useState(() => (latestFound = wishes))
  function withWish<Item extends {id: string; isFollowed?: boolean}>(item: Item) {
    const wish = wishes[item.id]
    const listed = wish === earlierWishes[item.id] ? item.isFollowed : undefined
    return {...item, isFollowed: listed ?? wish?.isFollowed ?? item.isFollowed ?? false}
  }

  function queueOf(item: Followable) {
    const {id} = item
    const known = queues.get(id)
    if (known) return known
    const queue = followQueue(withWish(item).isFollowed, {
      show: follow => showFollow(id, follow),
      setFollowing: follow =>
        setFollowing(id, follow).catch(async failure => {
          if ((await learnFollow(() => read(id))) !== follow) throw failure
        }),
    })
    queues.set(id, queue)
    return queue
  }

  /** Waits for what was tapped before, on whatever page. */
  const change = (item: Followable, follow: boolean): Promise<ChangeOutcome> =>
    queueOf(item).change(() => follow)

  return {
    withWish,
    change,
    toggle: (item: Followable) => change(item, !withWish(item).isFollowed),
  }
}

/** Only the answer may have got lost, and not the change. */
async function learnFollow(read: () => Promise<Followable>): Promise<boolean | undefined> {
  try {
    const answer = await read()
    confirmFollow(answer)
    return answer.isFollowed
  } catch {
    void awaitNetwork()
      .then(read)
      .then(confirmFollow, () => {})
    return undefined
  }
}

/** For a page of the person or collection itself, which knows better than any list. */
export function confirmFollow({id, isFollowed}: Followable) {
  const queue = queues.get(id)
  if (queue) queue.confirm(() => isFollowed)
  else showFollow(id, isFollowed)
}
