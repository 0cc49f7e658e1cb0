import type {Texts} from '../texts'

export const searchFilters: Texts['searchFilters'] = {
  sourceOption: 'Source',
  source: {
    allTavik: 'Tout Tavik',
    myTavik: 'Mon Tavik',
    following: 'Abonnements',
  },
  elementType: {
    images: 'Images',
    videos: 'Vidéos',
    urls: 'URL',
    notes: 'Notes',
  },
  profileSort: {
    relevance: 'Pertinence',
    newest: 'Plus récents',
    oldest: 'Plus anciens',
    mostPopular: 'Plus populaires',
  },
  exploreSort: {
    relevant: 'Pertinents',
    latest: 'Récents',
    oldest: 'Anciens',
    popular: 'Populaires',
    random: 'Aléatoire',
  },
}
