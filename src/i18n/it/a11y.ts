import type {Texts} from '../texts'

export const a11y: Texts['a11y'] = {
  close: 'Chiudi',
  more: 'Altro',
  menu: 'Menu',
  backToTop: 'Torna su',
  minimum: 'Minimo',
  maximum: 'Massimo',
  showPassword: 'Mostra password',
  hidePassword: 'Nascondi password',
  month: 'Mese',
  day: 'Giorno',
  year: 'Anno',
  next: 'Successivo',
  previous: 'Precedente',
  moveEarlier: 'Sposta prima',
  moveLater: 'Sposta dopo',
  noteStyles: {
    h1: 'Titolo 1',
    h2: 'Titolo 2',
    bold: 'Grassetto',
    italic: 'Corsivo',
    unorderedList: 'Elenco puntato',
    underline: 'Sottolineato',
  },
}
