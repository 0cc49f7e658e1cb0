export const searchFilters = {
  sourceOption: 'Source option',
  source: {
    allTavik: 'All Tavik',
    myTavik: 'My Tavik',
    following: 'Following',
  },
  elementType: {
    images: 'Images',
    videos: 'Videos',
    urls: 'URLs',
    notes: 'Notes',
  },
  profileSort: {
    relevance: 'Relevance',
    newest: 'Newest',
    oldest: 'Oldest',
    mostPopular: 'Most Popular',
  },
  exploreSort: {
    relevant: 'Relevant',
    latest: 'Latest',
    oldest: 'Oldest',
    popular: 'Popular',
    random: 'Random',
  },
}
