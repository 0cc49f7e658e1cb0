import type {Texts} from '../texts'

export const searchFilters: Texts['searchFilters'] = {
  sourceOption: 'Origen',
  source: {
    allTavik: 'Todo Tavik',
    myTavik: 'Mi Tavik',
    following: 'Siguiendo',
  },
  elementType: {
    images: 'Imágenes',
    videos: 'Vídeos',
    urls: 'URL',
    notes: 'Notas',
  },
  profileSort: {
    relevance: 'Relevancia',
    newest: 'Más recientes',
    oldest: 'Más antiguos',
    mostPopular: 'Más populares',
  },
  exploreSort: {
    relevant: 'Relevantes',
    latest: 'Más recientes',
    oldest: 'Más antiguos',
    popular: 'Populares',
    random: 'Aleatorio',
  },
}
