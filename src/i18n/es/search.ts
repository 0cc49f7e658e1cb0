import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: '¿Qué buscas?',
  suggestionsHeader: 'Sugerencias',
  placeholderPrefix: 'Prueba con ',
  maintenancePlaceholder: 'La búsqueda volverá pronto',
  recents: 'Recientes',
  recentlyViewed: 'Visto recientemente',
  showMoreHistory: 'Mostrar más',
  showLessHistory: 'Mostrar menos',
  clear: 'Borrar',
}
