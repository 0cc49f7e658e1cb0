import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: 'Begin met zoeken',
  suggestionsHeader: 'Suggesties',
  placeholderPrefix: 'Probeer ',
  maintenancePlaceholder: 'Zoeken is zo weer terug',
  recents: 'Recent',
  recentlyViewed: 'Onlangs bekeken',
  showMoreHistory: 'Meer geschiedenis tonen',
  showLessHistory: 'Minder tonen',
  clear: 'Wissen',
}
