import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: 'Não foi possível carregar a loja',
  loadFailedSubtitle: 'Verifique sua conexão e tente novamente.',
}
