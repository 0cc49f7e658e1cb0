import {createChangeQueue} from './changeQueue'

type FollowQueueOptions = {
  show: (follow: boolean) => void
  setFollowing: (follow: boolean) => Promise<void>
}

/** Shows at once whether the user wants to follow; only a refusal takes it back. */
export function followQueue(isFollowed: boolean, {show, setFollowing}: FollowQueueOptions) {
  return createChangeQueue(isFollowed, {
    show,
    async send(follow) {
      await setFollowing(follow)
      return () => follow
    },
  })
}
