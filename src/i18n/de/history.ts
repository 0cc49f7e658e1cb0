import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} Element',
  count_other: '{{count}} Elemente',
  viewEmpty: 'Noch nichts angesehen',
  downloadEmpty: 'Noch nichts heruntergeladen',
}
