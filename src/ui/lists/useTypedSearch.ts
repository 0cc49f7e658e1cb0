import {useCallback} from 'react'
import {useAnswer} from '@/platform/connection/useAnswer'
import {useDebounce} from './useDebounce'

/**
 * Looks for what is being typed once that rests. What was found before stays until something else is.
 * `find` is always the same function.
 */
export function useTypedSearch<Found extends object>(
  text: string,
  find: (term: string) => Promise<Found>,
) {
  const term = text.trim()
  const {debouncedValue} = useDebounce(term)
  // An emptied field has nothing to wait for.
  const asked = term && debouncedValue
  const {answer, latest, hasFailed, retry, renew} = useAnswer(
    useCallback(() => find(asked), [find, asked]),
  )

  return {
    found: hasFailed ? null : latest,
    isSearching: asked !== term || (!answer && !hasFailed),
    hasFailed,
    retry,
    renew,
  }
}
