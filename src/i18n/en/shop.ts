export const shop = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: "Couldn't load the shop",
  loadFailedSubtitle: 'Check your connection and try again.',
}
