import type {Texts} from '../texts'

export const searchFilters: Texts['searchFilters'] = {
  sourceOption: 'Bron',
  source: {
    allTavik: 'Heel Tavik',
    myTavik: 'Mijn Tavik',
    following: 'Volgend',
  },
  elementType: {
    images: 'Afbeeldingen',
    videos: 'Video’s',
    urls: 'URL’s',
    notes: 'Notities',
  },
  profileSort: {
    relevance: 'Relevantie',
    newest: 'Nieuwste',
    oldest: 'Oudste',
    mostPopular: 'Populairste',
  },
  exploreSort: {
    relevant: 'Relevant',
    latest: 'Nieuwste',
    oldest: 'Oudste',
    popular: 'Populair',
    random: 'Willekeurig',
  },
}
