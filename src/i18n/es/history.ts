import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} elemento',
  count_other: '{{count}} elementos',
  viewEmpty: 'Aún no has visto nada',
  downloadEmpty: 'Aún no has descargado nada',
}
