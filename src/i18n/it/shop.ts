import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: 'Impossibile caricare il negozio',
  loadFailedSubtitle: 'Controlla la connessione e riprova.',
}
