import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: 'Wonach suchst du?',
  suggestionsHeader: 'Vorschläge',
  placeholderPrefix: 'Versuch mal ',
  maintenancePlaceholder: 'Die Suche ist bald wieder da',
  recents: 'Letzte Suchen',
  recentlyViewed: 'Zuletzt angesehen',
  showMoreHistory: 'Mehr anzeigen',
  showLessHistory: 'Weniger anzeigen',
  clear: 'Löschen',
}
