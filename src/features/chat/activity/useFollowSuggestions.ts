import {useCallback, useEffect, useState} from 'react'
import type {FollowSuggestion} from '@/data/repositories/records/activity'
import {repositories} from '@/data/repositories/repositories'

/** Null until the first answer. None if they do not come: the list can do without. */
export function useFollowSuggestions() {
  const [suggestions, setSuggestions] = useState<readonly FollowSuggestion[] | null>(null)
  const refreshSuggestions = useCallback(
    () => repositories.activity.getFollowSuggestions().then(setSuggestions),
    [],
  )
  useEffect(() => {
    refreshSuggestions().catch(() => setSuggestions(known => known ?? []))
  }, [refreshSuggestions])
  return {suggestions, refreshSuggestions}
}
