import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: 'No se pudo cargar la tienda',
  loadFailedSubtitle: 'Comprueba tu conexión e inténtalo de nuevo.',
}
