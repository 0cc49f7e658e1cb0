import type {Texts} from '../texts'

export const maintenance: Texts['maintenance'] = {
  title: 'Un momento para respirar.',
  subtitle: 'Tavik está en mantenimiento y volverá enseguida',
  openInstagramA11y: 'Abrir TAVIK en Instagram',
  openXA11y: 'Abrir TAVIK en X',
}
