import type {Texts} from '../texts'

export const a11y: Texts['a11y'] = {
  close: 'Fermer',
  more: 'Plus',
  menu: 'Menu',
  backToTop: 'Retour en haut',
  minimum: 'Minimum',
  maximum: 'Maximum',
  showPassword: 'Afficher le mot de passe',
  hidePassword: 'Masquer le mot de passe',
  month: 'Mois',
  day: 'Jour',
  year: 'Année',
  next: 'Suivant',
  previous: 'Précédent',
  moveEarlier: 'Avancer',
  moveLater: 'Reculer',
  noteStyles: {
    h1: 'Titre 1',
    h2: 'Titre 2',
    bold: 'Gras',
    italic: 'Italique',
    unorderedList: 'Liste à puces',
    underline: 'Souligné',
  },
}
