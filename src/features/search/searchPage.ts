export type SearchState = {
  isEnabled: boolean
  /** The cursor stands in the field, and nothing was submitted since it came there. */
  isTyping: boolean
  text: string
  submittedTerm: string | null
}

type SearchPage = 'landing' | 'typeahead' | 'results'

export function searchPage({isEnabled, isTyping, text, submittedTerm}: SearchState): SearchPage {
  const typedTerm = text.trim()
  if (!isEnabled) return 'landing'
  if (isTyping && typedTerm && typedTerm !== submittedTerm) return 'typeahead'
  return submittedTerm === null ? 'landing' : 'results'
}
