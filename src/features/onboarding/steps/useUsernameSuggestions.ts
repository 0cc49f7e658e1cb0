import {useEffect, useState} from 'react'
import {repositories} from '@/data/repositories/repositories'
import {useOnboardingStore} from '../state/onboardingStore'

export function useUsernameSuggestions(): readonly string[] {
  const fullName = useOnboardingStore(form => form.fullName)
  const [suggestions, setSuggestions] = useState<readonly string[]>([])

  useEffect(() => {
    let isCurrent = true
    repositories.auth.suggestUsernames(fullName).then(
      names => isCurrent && setSuggestions(names),
      // Everybody can think of a name without help.
      () => {},
    )
    return () => {
      isCurrent = false
    }
  }, [fullName])

  return suggestions
}
