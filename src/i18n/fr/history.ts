import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} élément',
  count_other: '{{count}} éléments',
  viewEmpty: 'Vous n’avez encore rien consulté',
  downloadEmpty: 'Vous n’avez encore rien téléchargé',
}
