import {useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {confirmFollow, useFollowWishes} from '@/data/repositories/useFollowWishes'
import {useToastStore} from '@/ui/feedback'

export type Owner = ProfileDetails & {toggleFollow: () => void}

/** Whom the element belongs to, read anew whenever the sheet opens; null until that is known. */
export function useOwner(ownerId: string | null, isOpen: boolean): Owner | null {
  const {t} = useTranslation()
  const [profile, setProfile] = useState<ProfileDetails | null>(null)
  const {withWish, toggle} = useFollowWishes((id, follow) =>
    repositories.profile.setFollowing(id, follow),
  )

  useEffect(() => {
    if (!ownerId || !isOpen) return
    let isWanted = true
    repositories.profile.getProfile(ownerId).then(
      answer => {
        if (!isWanted) return
        setProfile(answer)
        confirmFollow(answer)
      },
      () => {},
    )
    return () => {
      isWanted = false
    }
  }, [ownerId, isOpen])

  if (profile?.id !== ownerId) return null
  const owner = withWish(profile)

  async function toggleFollow() {
    if ((await toggle(owner)) !== 'refused') return
    const text = t(owner.isFollowed ? 'toast.unfollowFailed' : 'toast.followFailed')
    useToastStore.getState().showError({text})
  }
  return {...owner, toggleFollow: () => void toggleFollow()}
}
