import {searchPage, type SearchState} from './searchPage'

const typing = {isEnabled: true, isTyping: true, text: 'lamp', submittedTerm: null}

it.each<[string, string, SearchState]>([
  ['suggestions', 'typeahead', typing],
  [
    'suggestions for a term that differs from the last one',
    'typeahead',
    {...typing, submittedTerm: 'lam'},
  ],
  [
    'the results once the text is the submitted term',
    'results',
    {...typing, text: ' lamp ', submittedTerm: 'lamp'},
  ],
  [
    'the results again when the cursor leaves',
    'results',
    {...typing, isTyping: false, submittedTerm: 'lam'},
  ],
  ['where one starts, for blanks', 'landing', {...typing, text: '  '}],
  ['where one starts, for a text that was only typed', 'landing', {...typing, isTyping: false}],
  [
    'where one starts, while search is closed',
    'landing',
    {...typing, isEnabled: false, submittedTerm: 'lamp'},
  ],
])('shows %s', (_what, page, state) => {
  expect(searchPage(state)).toBe(page)
})
