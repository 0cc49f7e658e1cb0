import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: 'Cosa cerchi?',
  suggestionsHeader: 'Suggerimenti',
  placeholderPrefix: 'Prova ',
  maintenancePlaceholder: 'La ricerca tornerà presto',
  recents: 'Recenti',
  recentlyViewed: 'Visti di recente',
  showMoreHistory: 'Mostra altro',
  showLessHistory: 'Mostra meno',
  clear: 'Cancella',
}
