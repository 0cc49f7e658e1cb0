import type {Texts} from '../texts'

export const coachmarks: Texts['coachmarks'] = {
  holdToSave: 'Zum Speichern gedrückt halten',
  swipeUpForSimilar: 'Für ähnliche Elemente nach oben wischen',
}
