import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} elemento',
  count_other: '{{count}} elementi',
  viewEmpty: 'Non hai ancora visto nulla',
  downloadEmpty: 'Non hai ancora scaricato nulla',
}
