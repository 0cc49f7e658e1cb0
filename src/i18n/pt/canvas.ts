import type {Texts} from '../texts'

export const canvas: Texts['canvas'] = {
  label: 'Tela',
  viewCanvas: 'Ver tela',
  open: 'Abrir',
  shareUnavailable: 'Não é possível compartilhar',
}
