import type {Texts} from '../texts'

export const maintenance: Texts['maintenance'] = {
  title: 'Un attimo di respiro.',
  subtitle: 'Tavik è in manutenzione e tornerà a breve',
  openInstagramA11y: 'Apri TAVIK su Instagram',
  openXA11y: 'Apri TAVIK su X',
}
