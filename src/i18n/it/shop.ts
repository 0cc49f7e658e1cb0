import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: 'Impossibile caricare lo shop',
  loadFailedSubtitle: 'Controlla la connessione e riprova.',
}
