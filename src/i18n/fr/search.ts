import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: 'Que cherchez-vous ?',
  suggestionsHeader: 'Suggestions',
  placeholderPrefix: 'Essayez ',
  maintenancePlaceholder: 'La recherche revient bientôt',
  recents: 'Récents',
  recentlyViewed: 'Vus récemment',
  showMoreHistory: 'Afficher plus',
  showLessHistory: 'Afficher moins',
  clear: 'Effacer',
}
