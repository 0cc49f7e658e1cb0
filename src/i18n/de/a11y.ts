import type {Texts} from '../texts'

export const a11y: Texts['a11y'] = {
  close: 'Schließen',
  more: 'Mehr',
  menu: 'Menü',
  backToTop: 'Nach oben',
  minimum: 'Minimum',
  maximum: 'Maximum',
  showPassword: 'Passwort anzeigen',
  hidePassword: 'Passwort verbergen',
  month: 'Monat',
  day: 'Tag',
  year: 'Jahr',
  next: 'Weiter',
  previous: 'Zurück',
  moveEarlier: 'Nach vorn',
  moveLater: 'Nach hinten',
  noteStyles: {
    h1: 'Überschrift 1',
    h2: 'Überschrift 2',
    bold: 'Fett',
    italic: 'Kursiv',
    unorderedList: 'Aufzählung',
    underline: 'Unterstrichen',
  },
}
