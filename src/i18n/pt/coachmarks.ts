import type {Texts} from '../texts'

export const coachmarks: Texts['coachmarks'] = {
  holdToSave: 'Segure para salvar',
  swipeUpForSimilar: 'Deslize para cima para ver elementos parecidos',
}
