import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} élément',
  count_other: '{{count}} éléments',
  viewEmpty: 'Rien de consulté pour le moment',
  downloadEmpty: 'Rien de téléchargé pour le moment',
}
