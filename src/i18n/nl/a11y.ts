import type {Texts} from '../texts'

export const a11y: Texts['a11y'] = {
  close: 'Sluiten',
  more: 'Meer',
  menu: 'Menu',
  backToTop: 'Terug naar boven',
  minimum: 'Minimum',
  maximum: 'Maximum',
  showPassword: 'Wachtwoord tonen',
  hidePassword: 'Wachtwoord verbergen',
  month: 'Maand',
  day: 'Dag',
  year: 'Jaar',
  next: 'Volgende',
  previous: 'Vorige',
  moveEarlier: 'Naar voren',
  moveLater: 'Naar achteren',
  noteStyles: {
    h1: 'Kop 1',
    h2: 'Kop 2',
    bold: 'Vet',
    italic: 'Cursief',
    unorderedList: 'Opsomming',
    underline: 'Onderstreept',
  },
}
