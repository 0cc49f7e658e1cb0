import type {Texts} from '../texts'

export const maintenance: Texts['maintenance'] = {
  title: 'Even op adem komen.',
  subtitle: 'Tavik is in onderhoud en is zo weer terug',
  openInstagramA11y: 'TAVIK openen op Instagram',
  openXA11y: 'TAVIK openen op X',
}
