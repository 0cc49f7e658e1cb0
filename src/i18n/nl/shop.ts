import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: 'De winkel kon niet worden geladen',
  loadFailedSubtitle: 'Controleer je verbinding en probeer het opnieuw.',
}
