import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: 'No se ha podido cargar la tienda',
  loadFailedSubtitle: 'Comprueba tu conexión e inténtalo de nuevo.',
}
