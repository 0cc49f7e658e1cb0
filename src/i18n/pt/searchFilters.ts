import type {Texts} from '../texts'

export const searchFilters: Texts['searchFilters'] = {
  sourceOption: 'Origem',
  source: {
    allTavik: 'Todo o Tavik',
    myTavik: 'Meu Tavik',
    following: 'Seguindo',
  },
  elementType: {
    images: 'Imagens',
    videos: 'Vídeos',
    urls: 'URLs',
    notes: 'Notas',
  },
  profileSort: {
    relevance: 'Relevância',
    newest: 'Mais recentes',
    oldest: 'Mais antigos',
    mostPopular: 'Mais populares',
  },
  exploreSort: {
    relevant: 'Relevantes',
    latest: 'Mais recentes',
    oldest: 'Mais antigos',
    popular: 'Populares',
    random: 'Aleatório',
  },
}
