import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: 'Comece com uma pesquisa',
  suggestionsHeader: 'Sugestões',
  placeholderPrefix: 'Experimente ',
  maintenancePlaceholder: 'A pesquisa volta em breve',
  recents: 'Recentes',
  recentlyViewed: 'Vistos recentemente',
  showMoreHistory: 'Mostrar mais histórico',
  showLessHistory: 'Mostrar menos',
  clear: 'Limpar',
}
