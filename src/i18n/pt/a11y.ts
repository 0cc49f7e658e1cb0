import type {Texts} from '../texts'

export const a11y: Texts['a11y'] = {
  close: 'Fechar',
  more: 'Mais',
  menu: 'Menu',
  backToTop: 'Voltar ao topo',
  minimum: 'Mínimo',
  maximum: 'Máximo',
  showPassword: 'Mostrar senha',
  hidePassword: 'Ocultar senha',
  month: 'Mês',
  day: 'Dia',
  year: 'Ano',
  next: 'Próximo',
  previous: 'Anterior',
  moveEarlier: 'Mover para antes',
  moveLater: 'Mover para depois',
  noteStyles: {
    h1: 'Título 1',
    h2: 'Título 2',
    bold: 'Negrito',
    italic: 'Itálico',
    unorderedList: 'Lista com marcadores',
    underline: 'Sublinhado',
  },
}
