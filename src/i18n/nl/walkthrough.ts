import type {Texts} from '../texts'

export const walkthrough: Texts['walkthrough'] = {
  holdToLike: 'Houd iets ingedrukt dat je mooi vindt',
  keepHolding: 'Blijf ingedrukt houden',
  saved: 'Opgeslagen',
  chooseMore: 'Kies er nog een',
  enterTavik: 'Naar Tavik',
}
