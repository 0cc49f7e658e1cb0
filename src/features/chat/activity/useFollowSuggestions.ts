import {useCallback} from 'react'
import type {FollowSuggestion} from '@/data/repositories/records/activity'
import {repositories} from '@/data/repositories/repositories'
import {useAnswer} from '@/platform/connection/useAnswer'

const NOBODY: readonly FollowSuggestion[] = []
const readSuggestions = (_refreshKey: number) => repositories.activity.getFollowSuggestions()

/**
 * People whom the user may like to follow: null until the first answer, and nobody if they do not
 * come. Another key asks anew.
 */
export function useFollowSuggestions(refreshKey = 0) {
  const ask = useCallback(() => readSuggestions(refreshKey), [refreshKey])
  const {latest, hasFailed, retry} = useAnswer(ask)
  return {suggestions: latest ?? (hasFailed ? NOBODY : null), refreshSuggestions: retry}
}
