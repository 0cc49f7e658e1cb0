import type {Texts} from '../texts'

export const walkthrough: Texts['walkthrough'] = {
  holdToLike: 'Halte auf etwas, das dir gefällt',
  keepHolding: 'Weiter halten',
  saved: 'Gespeichert',
  chooseMore: 'Wähle noch eins',
  enterTavik: 'Zu Tavik',
}
