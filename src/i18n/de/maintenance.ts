import type {Texts} from '../texts'

export const maintenance: Texts['maintenance'] = {
  title: 'Ein Moment zum Durchatmen.',
  subtitle: 'Tavik wird gerade gewartet und ist gleich wieder da',
  openInstagramA11y: 'TAVIK auf Instagram öffnen',
  openXA11y: 'TAVIK auf X öffnen',
}
