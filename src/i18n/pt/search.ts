import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: 'O que você procura?',
  suggestionsHeader: 'Sugestões',
  placeholderPrefix: 'Experimente ',
  maintenancePlaceholder: 'A pesquisa volta em breve',
  recents: 'Recentes',
  recentlyViewed: 'Vistos recentemente',
  showMoreHistory: 'Mostrar mais',
  showLessHistory: 'Mostrar menos',
  clear: 'Limpar',
}
