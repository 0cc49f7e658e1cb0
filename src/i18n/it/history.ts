import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} elemento',
  count_other: '{{count}} elementi',
  viewEmpty: 'Ancora niente di visto',
  downloadEmpty: 'Ancora niente di scaricato',
}
