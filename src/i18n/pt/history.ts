import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} elemento',
  count_other: '{{count}} elementos',
  viewEmpty: 'Nada visto ainda',
  downloadEmpty: 'Nada baixado ainda',
}
