import type {Texts} from '../texts'

export const a11y: Texts['a11y'] = {
  close: 'Cerrar',
  more: 'Más',
  menu: 'Menú',
  backToTop: 'Volver arriba',
  minimum: 'Mínimo',
  maximum: 'Máximo',
  showPassword: 'Mostrar contraseña',
  hidePassword: 'Ocultar contraseña',
  month: 'Mes',
  day: 'Día',
  year: 'Año',
  next: 'Siguiente',
  previous: 'Anterior',
  moveEarlier: 'Mover antes',
  moveLater: 'Mover después',
  noteStyles: {
    h1: 'Título 1',
    h2: 'Título 2',
    bold: 'Negrita',
    italic: 'Cursiva',
    unorderedList: 'Lista con viñetas',
    underline: 'Subrayado',
  },
}
