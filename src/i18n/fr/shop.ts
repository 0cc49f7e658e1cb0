import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: 'Impossible de charger la boutique',
  loadFailedSubtitle: 'Vérifiez votre connexion, puis réessayez.',
}
