import type {ProfileDetails} from '@/data/repositories/records/users'
import type {SocialLinkKey} from '../social/socialLinks'

/** Both headers of a profile, the plain one and the cover, show these. */
export type ProfileHeading = {
  profile: ProfileDetails
  /** The own one, somebody else's, or that of somebody whom the viewer has blocked. */
  form: 'own' | 'other' | 'blocked'
  /** The viewer has just followed, unfollowed or unblocked. */
  isChanging: boolean
  onFollowsPress: () => void
  onAddPress: () => void
  onEditPress: () => void
  onMessagePress: () => void
  onFollowPress: () => void
  onUnblockPress: () => void
  onWebsitePress: () => void
  onSocialPress: (key: SocialLinkKey) => void
}
