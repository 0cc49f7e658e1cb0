import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: 'Commencez par une recherche',
  suggestionsHeader: 'Suggestions',
  placeholderPrefix: 'Essayez ',
  maintenancePlaceholder: 'La recherche revient bientôt',
  recents: 'Récents',
  recentlyViewed: 'Vus récemment',
  showMoreHistory: 'Afficher plus d’historique',
  showLessHistory: 'Afficher moins',
  clear: 'Effacer',
}
