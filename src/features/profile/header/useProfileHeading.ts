import {type NavigationProp, useNavigation} from '@react-navigation/native'
import {useMemo} from 'react'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {useOpenDirectChat} from '@/features/chat'
import {navigate} from '@/platform/pages/navigation'
import type {RouteParams} from '@/platform/pages/routeParams'
import {Routes} from '@/platform/pages/routes'
import {useSteadyCallbacks} from '@/platform/useSteadyCallback'
import {openSocialLink, openWebsite} from '../social/openLinks'
import type {SocialLinkKey} from '../social/socialLinks'
import {useRelation} from '../useRelation'
import type {ProfileHeading} from './profileHeading'

type Options = {
  profile: ProfileDetails | null
  isMyProfile: boolean
  onAddPress: () => void
}

/** What the header shows, and what its buttons do. */
export function useProfileHeading({profile, isMyProfile, onAddPress}: Options) {
  const navigation = useNavigation<NavigationProp<RouteParams>>()
  const openDirectChat = useOpenDirectChat()
  const {followPending, blockPending, toggleFollow, block, unblock} = useRelation(profile)
  const isBlocked = !isMyProfile && profile?.isBlocked === true
  const isChanging = followPending || blockPending

  const presses = useSteadyCallbacks({
    onAddPress,
    onFollowPress: toggleFollow,
    onUnblockPress: unblock,
    onEditPress: () => navigate(Routes.EDIT_PROFILE),
    onFollowsPress: () =>
      navigation.navigate(Routes.PROFILE_CONNECTIONS, {
        userId: isMyProfile ? undefined : profile?.id,
      }),
    onMessagePress: () => profile && openDirectChat(profile.id),
    onWebsitePress: () => profile?.websiteUrl && openWebsite(profile.websiteUrl),
    onSocialPress: (key: SocialLinkKey) =>
      profile?.socialLinks && openSocialLink(profile.socialLinks, key),
  })

  const heading = useMemo<ProfileHeading | null>(() => {
    if (!profile) return null
    const form = isMyProfile ? 'own' : isBlocked ? 'blocked' : 'other'
    return {profile, form, isChanging, ...presses}
  }, [profile, isMyProfile, isBlocked, isChanging, presses])

  return {heading, isLocked: isBlocked || blockPending, block}
}
