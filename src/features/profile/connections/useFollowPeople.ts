import {useTranslation} from 'react-i18next'
import type {UserConnection} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {useFollowWishes} from '@/data/repositories/useFollowWishes'
import {useToastStore} from '@/ui/feedback'

/** Follows people from a list. Each button changes at once, and back if the service refuses. */
export function useFollowPeople() {
  const {t} = useTranslation()
  const {withWish, toggle} = useFollowWishes((id, follow) =>
    repositories.profile.setFollowing(id, follow),
  )

  async function toggleFollow(person: UserConnection) {
    const text = t(withWish(person).isFollowed ? 'toast.unfollowFailed' : 'toast.followFailed')
    if ((await toggle(person)) === 'refused') useToastStore.getState().showError({text})
  }
  return {withWish, onToggleFollow: (person: UserConnection) => void toggleFollow(person)}
}
