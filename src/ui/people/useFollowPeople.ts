import {useTranslation} from 'react-i18next'
import type {UserConnection} from '@/data/repositories/records/users'
import {useFollowWishes} from '@/data/repositories/useFollowWishes'
import {useToastStore} from '@/ui/feedback'

type Followable = Pick<UserConnection, 'id' | 'isFollowed'>

/** Follows people. Each button changes at once, and back if the service refuses. */
export function useFollowPeople(onSaved?: (isFollowed: boolean) => void) {
  const {t} = useTranslation()
  const {withWish, toggle} = useFollowWishes()

  async function toggleFollow(person: Followable) {
    const {isFollowed} = withWish(person)
    const outcome = await toggle(person)
    if (outcome === 'refused') {
      const text = t(isFollowed ? 'toast.unfollowFailed' : 'toast.followFailed')
      useToastStore.getState().showError({text})
    }
    if (outcome === 'saved') onSaved?.(!isFollowed)
  }
  return {withWish, onToggleFollow: (person: Followable) => void toggleFollow(person)}
}
