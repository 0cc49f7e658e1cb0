import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} elemento',
  count_other: '{{count}} elementos',
  viewEmpty: 'Você ainda não viu nada',
  downloadEmpty: 'Você ainda não baixou nada',
}
