import type {Texts} from '../texts'

export const coachmarks: Texts['coachmarks'] = {
  holdToSave: 'Mantén pulsado para guardar',
  swipeUpForSimilar: 'Desliza hacia arriba para ver elementos similares',
}
