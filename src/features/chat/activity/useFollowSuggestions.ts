import {useCallback, useEffect, useState} from 'react'
import type {FollowSuggestion} from '@/data/repositories/records/activity'
import {repositories} from '@/data/repositories/repositories'

/** None until they are there, and none if they do not come: the list can do without. */
export function useFollowSuggestions() {
  const [suggestions, setSuggestions] = useState<readonly FollowSuggestion[]>([])
  const refreshSuggestions = useCallback(
    () => repositories.activity.getFollowSuggestions().then(setSuggestions),
    [],
  )
  useEffect(() => {
    refreshSuggestions().catch(() => {})
  }, [refreshSuggestions])
  return {suggestions, refreshSuggestions}
}
