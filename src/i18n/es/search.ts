import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: 'Empieza con una búsqueda',
  suggestionsHeader: 'Sugerencias',
  placeholderPrefix: 'Prueba con ',
  maintenancePlaceholder: 'La búsqueda volverá pronto',
  recents: 'Recientes',
  recentlyViewed: 'Visto recientemente',
  showMoreHistory: 'Mostrar más historial',
  showLessHistory: 'Mostrar menos',
  clear: 'Borrar',
}
