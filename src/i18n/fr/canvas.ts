import type {Texts} from '../texts'

export const canvas: Texts['canvas'] = {
  label: 'Canevas',
  viewCanvas: 'Voir le canevas',
  open: 'Ouvrir',
  shareUnavailable: 'Partage impossible',
}
