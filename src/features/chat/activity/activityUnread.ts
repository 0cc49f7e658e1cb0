import {repositories} from '@/data/repositories/repositories'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {createStore} from '@/platform/createStore'

type ActivityUnreadState = {hasUnread: boolean}

export const useActivityUnreadStore = createStore<ActivityUnreadState>(() => ({hasUnread: false}))

onSignOut(() => useActivityUnreadStore.setState({hasUnread: false}))

/** Never rejects: a dot too many or too few does no harm. */
export async function loadActivityUnread() {
  try {
    useActivityUnreadStore.setState({hasUnread: await repositories.feed.getActivityUnread()})
  } catch {
    // The dot stays as it is.
  }
}

export async function markActivityRead() {
  try {
    await repositories.activity.markAllRead()
    useActivityUnreadStore.setState({hasUnread: false})
  } catch {
    // The next visit tries again.
  }
}
