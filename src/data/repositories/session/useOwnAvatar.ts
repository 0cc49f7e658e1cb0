import {useState} from 'react'
import {useLiveAnswer} from '@/data/client/useLiveAnswer'
import {GetUserProfileDocument} from '@/data/operations/profiles'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {imageFromUrl} from '../mappers/images'
import {useCurrentUser} from './sessionStore'

/** Follows every change of the profile; the version changes when the picture is to be loaded anew. */
export function useOwnAvatar() {
  const user = useCurrentUser()
  const userId = user?.id ?? ''
  const [loadCount, setLoadCount] = useState(0)
  const question = {userId, currentUserId: userId}
  const {data, error, askAgain} = useLiveAnswer(GetUserProfileDocument, question, {pause: !userId})

  // What failed to load while the phone was offline would otherwise stay blank.
  useRunOnReconnect(() => {
    setLoadCount(loadCount + 1)
    // After a failure, it is asked for anyway.
    if (!error) askAgain()
  }, userId !== '')

  // Until the service answers, the one that the session remembers.
  const avatar = data ? imageFromUrl(data.user?.avatarUrl?.trim()) : (user?.avatar ?? null)
  const address = typeof avatar === 'number' ? avatar : avatar?.uri
  return {avatar, version: `${address} ${loadCount}`}
}
