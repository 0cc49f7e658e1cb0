export const search = {
  landingPlaceholder: 'Start with a search',
  suggestionsHeader: 'Suggestions',
  placeholderPrefix: 'Try ',
  maintenancePlaceholder: 'Search will be back shortly',
  recents: 'Recents',
  recentlyViewed: 'Recently viewed',
  showMoreHistory: 'Show more history',
  showLessHistory: 'Show less',
  clear: 'Clear',
}
