import {useMemo, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {FollowSuggestion} from '@/data/repositories/records/activity'
import {repositories} from '@/data/repositories/repositories'
import {useFollowWishes} from '@/data/repositories/useFollowWishes'
import {useWithoutBlocked} from '@/data/repositories/useWithoutBlocked'
import {useToastStore} from '@/ui/feedback'
import {useFollowSuggestions} from '../activity/useFollowSuggestions'

const NOBODY: readonly FollowSuggestion[] = []
const personIdOf = ({userId}: FollowSuggestion) => userId

/** People whom the user may like to follow; null until the first answer. Another key asks anew. */
export function useSuggestions(refreshKey: number) {
  const {t} = useTranslation()
  const {suggestions: known} = useFollowSuggestions(refreshKey)
  const [dismissedIds, setDismissedIds] = useState<readonly string[]>([])
  const listed = useMemo(
    () => known?.filter(({userId}) => !dismissedIds.includes(userId)) ?? NOBODY,
    [known, dismissedIds],
  )
  const shown = useWithoutBlocked(listed, personIdOf)
  const {withWish, toggle} = useFollowWishes()
  const showFailure = () => useToastStore.getState().showError({text: t('errors.pleaseTryAgain')})

  return {
    suggestions: known && shown,
    /** As the user wants it, before the service has agreed. */
    isFollowed: ({userId, isFollowed}: FollowSuggestion) =>
      withWish({id: userId, isFollowed}).isFollowed,

    async toggleFollow({userId, isFollowed}: FollowSuggestion) {
      if ((await toggle({id: userId, isFollowed})) === 'refused') showFailure()
    },

    /** Gone at once, and back in its place if the service refuses. */
    async dismiss({userId}: FollowSuggestion) {
      setDismissedIds(others => [...others, userId])
      try {
        await repositories.activity.dismissSuggestion(userId)
      } catch {
        setDismissedIds(others => others.filter(id => id !== userId))
        showFailure()
      }
    },
  }
}
