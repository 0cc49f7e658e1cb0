import {useCallback} from 'react'
import {repositories} from '@/data/repositories/repositories'
import {useAnswer} from '@/platform/connection/useAnswer'
import {useOnboardingStore} from '../state/onboardingStore'

/** If they do not come, the earlier ones stay: everybody can think of a name without help. */
export function useUsernameSuggestions(): readonly string[] {
  const fullName = useOnboardingStore(form => form.fullName)
  const ask = useCallback(() => repositories.auth.suggestUsernames(fullName), [fullName])
  return useAnswer(ask).latest ?? []
}
