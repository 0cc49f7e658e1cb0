import type {Texts} from '../texts'

export const coachmarks: Texts['coachmarks'] = {
  holdToSave: 'Tieni premuto per salvare',
  swipeUpForSimilar: 'Scorri verso l’alto per vedere elementi simili',
}
