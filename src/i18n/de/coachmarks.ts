import type {Texts} from '../texts'

export const coachmarks: Texts['coachmarks'] = {
  holdToSave: 'Zum Speichern gedrückt halten',
  swipeUpForSimilar: 'Nach oben wischen, um ähnliche Elemente zu sehen',
}
