import type {Texts} from '../texts'

export const searchFilters: Texts['searchFilters'] = {
  sourceOption: 'Quelle',
  source: {
    allTavik: 'Ganz Tavik',
    myTavik: 'Mein Tavik',
    following: 'Gefolgt',
  },
  elementType: {
    images: 'Bilder',
    videos: 'Videos',
    urls: 'URLs',
    notes: 'Notizen',
  },
  profileSort: {
    relevance: 'Relevanz',
    newest: 'Neueste',
    oldest: 'Älteste',
    mostPopular: 'Beliebteste',
  },
  exploreSort: {
    relevant: 'Relevant',
    latest: 'Neueste',
    oldest: 'Älteste',
    popular: 'Beliebt',
    random: 'Zufällig',
  },
}
