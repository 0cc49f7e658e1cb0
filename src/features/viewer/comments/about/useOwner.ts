import {useEffect, useState} from 'react'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {confirmFollow} from '@/data/repositories/useFollowWishes'
import {useFollowPeople} from '@/ui/people'

export type Owner = ProfileDetails & {toggleFollow: () => void}

/** Whom the element belongs to, read anew whenever the sheet opens; null until that is known. */
export function useOwner(ownerId: string | null, isOpen: boolean): Owner | null {
  const [profile, setProfile] = useState<ProfileDetails | null>(null)
  const {withWish, onToggleFollow} = useFollowPeople()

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
  return {...withWish(profile), toggleFollow: () => onToggleFollow(profile)}
}
