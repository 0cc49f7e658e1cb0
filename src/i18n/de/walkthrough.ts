import type {Texts} from '../texts'

export const walkthrough: Texts['walkthrough'] = {
  holdToLike: 'Halte etwas gedrückt, das dir gefällt',
  keepHolding: 'Weiter gedrückt halten',
  saved: 'Gespeichert',
  chooseMore: 'Wähle noch eins',
  enterTavik: 'Zu Tavik',
}
