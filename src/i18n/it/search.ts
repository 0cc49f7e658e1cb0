import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: 'Inizia da una ricerca',
  suggestionsHeader: 'Suggerimenti',
  placeholderPrefix: 'Prova ',
  maintenancePlaceholder: 'La ricerca tornerà presto',
  recents: 'Recenti',
  recentlyViewed: 'Visti di recente',
  showMoreHistory: 'Mostra altra cronologia',
  showLessHistory: 'Mostra meno',
  clear: 'Cancella',
}
