import type {Texts} from '../texts'

export const walkthrough: Texts['walkthrough'] = {
  holdToLike: 'Mantén pulsado algo que te guste',
  keepHolding: 'Sigue pulsando',
  saved: 'Guardado',
  chooseMore: 'Elige uno más',
  enterTavik: 'Entrar en Tavik',
}
