import type {Texts} from '../texts'

export const walkthrough: Texts['walkthrough'] = {
  holdToLike: 'Segure em algo de que você goste',
  keepHolding: 'Continue segurando',
  saved: 'Salvo',
  chooseMore: 'Escolha mais um',
  enterTavik: 'Entrar no Tavik',
}
