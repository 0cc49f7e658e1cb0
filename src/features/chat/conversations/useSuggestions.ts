import {useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {FollowSuggestion} from '@/data/repositories/records/activity'
import {repositories} from '@/data/repositories/repositories'
import {useFollowWishes} from '@/data/repositories/useFollowWishes'
import {useWithoutBlocked} from '@/data/repositories/useWithoutBlocked'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {useToastStore} from '@/ui/feedback'

const NOBODY: readonly FollowSuggestion[] = []
const personIdOf = ({userId}: FollowSuggestion) => userId

/** People whom the user may like to follow; null until the first answer. Another key asks anew. */
export function useSuggestions(refreshKey: number) {
  const {t} = useTranslation()
  const [suggestions, setSuggestions] = useState<readonly FollowSuggestion[] | null>(null)
  const [attempt, setAttempt] = useState(0)
  const {withWish, toggle} = useFollowWishes((userId, follow) =>
    repositories.activity.setFollowing(userId, follow),
  )
  const shown = useWithoutBlocked(suggestions ?? NOBODY, personIdOf)
  const showFailure = () => useToastStore.getState().showError({text: t('errors.pleaseTryAgain')})

  useEffect(() => {
    let isWanted = true
    repositories.activity.getFollowSuggestions().then(
      answer => isWanted && setSuggestions(answer),
      () => isWanted && setSuggestions(known => known ?? NOBODY),
    )
    return () => {
      isWanted = false
    }
  }, [refreshKey, attempt])
  useRunOnReconnect(() => setAttempt(attempt + 1), suggestions === NOBODY)

  return {
    suggestions: suggestions && shown,
    /** As the user wants it, before the service has agreed. */
    isFollowed: ({userId, isFollowed}: FollowSuggestion) =>
      withWish({id: userId, isFollowed}).isFollowed,

    async toggleFollow({userId, isFollowed}: FollowSuggestion) {
      if ((await toggle({id: userId, isFollowed})) === 'refused') showFailure()
    },

    /** Gone at once, and back in its place if the service refuses. */
    async dismiss(suggestion: FollowSuggestion) {
      const {userId} = suggestion
      const place = suggestions?.indexOf(suggestion) ?? 0
      setSuggestions(known => known?.filter(other => other.userId !== userId) ?? null)
      try {
        await repositories.activity.dismissSuggestion(userId)
      } catch {
        setSuggestions(known =>
          known && !known.some(other => other.userId === userId)
            ? known.toSpliced(Math.max(place, 0), 0, suggestion)
            : known,
        )
        showFailure()
      }
    },
  }
}
