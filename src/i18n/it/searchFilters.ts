import type {Texts} from '../texts'

export const searchFilters: Texts['searchFilters'] = {
  sourceOption: 'Origine',
  source: {
    allTavik: 'Tutto Tavik',
    myTavik: 'Il mio Tavik',
    following: 'Seguiti',
  },
  elementType: {
    images: 'Immagini',
    videos: 'Video',
    urls: 'URL',
    notes: 'Note',
  },
  profileSort: {
    relevance: 'Pertinenza',
    newest: 'Più recenti',
    oldest: 'Meno recenti',
    mostPopular: 'Più popolari',
  },
  exploreSort: {
    relevant: 'Pertinenti',
    latest: 'Più recenti',
    oldest: 'Meno recenti',
    popular: 'Popolari',
    random: 'Casuale',
  },
}
