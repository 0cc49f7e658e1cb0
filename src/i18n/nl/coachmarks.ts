import type {Texts} from '../texts'

export const coachmarks: Texts['coachmarks'] = {
  holdToSave: 'Houd ingedrukt om op te slaan',
  swipeUpForSimilar: 'Veeg omhoog voor verwante elementen',
}
