import {useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {followQueue} from '@/data/repositories/followQueue'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {useToastStore} from '@/ui/feedback'

export type Owner = ProfileDetails & {toggleFollow: () => void}

/** Whom the element belongs to, read anew whenever the sheet opens; null until that is known. */
export function useOwner(ownerId: string | null, isOpen: boolean): Owner | null {
  const {t} = useTranslation()
  const [profile, setProfile] = useState<ProfileDetails | null>(null)
  const [follow, setFollow] = useState<ReturnType<typeof followQueue>>()

  useEffect(() => {
    if (!ownerId || !isOpen) return
    let isWanted = true
    repositories.profile.getProfile(ownerId).then(
      answer => {
        if (!isWanted) return
        setProfile(answer)
        setFollow(
          followQueue(answer.isFollowed, {
            show: isFollowed =>
              setProfile(shown => (shown?.id === ownerId ? {...shown, isFollowed} : shown)),
            setFollowing: follow => repositories.profile.setFollowing(ownerId, follow),
          }),
        )
      },
      () => {},
    )
    return () => {
      isWanted = false
    }
  }, [ownerId, isOpen])

  if (!follow || profile?.id !== ownerId) return null
  const {isFollowed} = profile

  async function toggleFollow() {
    const outcome = await follow?.change(() => !isFollowed)
    if (outcome !== 'refused') return
    const text = t(isFollowed ? 'toast.unfollowFailed' : 'toast.followFailed')
    useToastStore.getState().showError({text})
  }
  return {...profile, toggleFollow: () => void toggleFollow()}
}
