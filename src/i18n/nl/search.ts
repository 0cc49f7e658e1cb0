import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: 'Wat zoek je?',
  suggestionsHeader: 'Suggesties',
  placeholderPrefix: 'Probeer ',
  maintenancePlaceholder: 'Zoeken is zo weer terug',
  recents: 'Recent',
  recentlyViewed: 'Onlangs bekeken',
  showMoreHistory: 'Meer tonen',
  showLessHistory: 'Minder tonen',
  clear: 'Wissen',
}
