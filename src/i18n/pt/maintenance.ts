import type {Texts} from '../texts'

export const maintenance: Texts['maintenance'] = {
  title: 'Um momento para respirar.',
  subtitle: 'O Tavik está em manutenção e volta em breve',
  openInstagramA11y: 'Abrir TAVIK no Instagram',
  openXA11y: 'Abrir TAVIK no X',
}
