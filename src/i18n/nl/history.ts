import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} element',
  count_other: '{{count}} elementen',
  viewEmpty: 'Nog niets bekeken',
  downloadEmpty: 'Nog niets gedownload',
}
