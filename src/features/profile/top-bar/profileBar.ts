import type {Ref} from 'react'
import type {PressableInstance} from 'react-native'
import type {ProfileDetails} from '@/data/repositories/records/users'

/** What the bars above a profile, the plain one and that over the cover, have in common. */
export type ProfileBar = {
  profile: ProfileDetails | null
  isMyProfile: boolean
  /** The own profile stands above another page, as those of others always do. */
  hasWayBack: boolean
  /** Of somebody who is blocked, there is nothing to search. */
  isLocked: boolean
  searchButton: Ref<PressableInstance>
  onBackPress: () => void
  onSharePress: () => void
  onSearchPress: () => void
  /** Settings on the own profile. */
  onMenuPress: () => void
}
