import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: 'Der Shop konnte nicht geladen werden',
  loadFailedSubtitle: 'Prüfe deine Verbindung und versuche es erneut.',
}
