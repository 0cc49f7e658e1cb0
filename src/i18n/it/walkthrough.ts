import type {Texts} from '../texts'

export const walkthrough: Texts['walkthrough'] = {
  holdToLike: 'Tieni premuto su qualcosa che ti piace',
  keepHolding: 'Continua a tenere premuto',
  saved: 'Salvato',
  chooseMore: 'Scegline un altro',
  enterTavik: 'Entra in Tavik',
}
