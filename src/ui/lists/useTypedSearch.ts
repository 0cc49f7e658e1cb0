import {useCallback} from 'react'
import {useAnswer} from '@/platform/connection/useAnswer'
import {useLastPresent} from '@/platform/useLastPresent'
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
  const {answer, hasFailed, retry} = useAnswer(useCallback(() => find(asked), [find, asked]))
  const found = useLastPresent(answer)

  return {
    found: hasFailed ? null : found,
    isSearching: asked !== term || (!answer && !hasFailed),
    hasFailed,
    retry,
  }
}
