import type {Texts} from '../texts'

export const walkthrough: Texts['walkthrough'] = {
  holdToLike: 'Maintenez appuyé sur ce qui vous plaît',
  keepHolding: 'Continuez d’appuyer',
  saved: 'Enregistré',
  chooseMore: 'Choisissez-en encore un',
  enterTavik: 'Entrer dans Tavik',
}
