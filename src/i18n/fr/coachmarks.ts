import type {Texts} from '../texts'

export const coachmarks: Texts['coachmarks'] = {
  holdToSave: 'Maintenez pour enregistrer',
  swipeUpForSimilar: 'Balayez vers le haut pour voir des éléments similaires',
}
