import {useRef, useState} from 'react'
import type {ChangeOutcome} from './changeQueue'
import {followQueue} from './followQueue'

type Followable = {id: string; isFollowed: boolean}

/** What the user wants to follow goes before what a list has read; only a refusal takes it back. */
export function useFollowWishes(setFollowing: (id: string, follow: boolean) => Promise<void>) {
  const [wishes, setWishes] = useState<Readonly<Record<string, boolean>>>({})
  const queues = useRef(new Map<string, ReturnType<typeof followQueue>>())

  function queueOf({id, isFollowed}: Followable) {
    const known = queues.current.get(id)
    if (known) return known
    const queue = followQueue(isFollowed, {
      show: follow => setWishes(others => ({...others, [id]: follow})),
      setFollowing: follow => setFollowing(id, follow),
    })
    queues.current.set(id, queue)
    return queue
  }

  const withWish = <Item extends Followable>(item: Item): Item => ({
    ...item,
    isFollowed: wishes[item.id] ?? item.isFollowed,
  })

  return {
    withWish,
    toggle(item: Followable): Promise<ChangeOutcome> {
      const follow = !withWish(item).isFollowed
      return queueOf(item).change(() => follow)
    },
  }
}
