import type {Texts} from '../texts'

export const canvas: Texts['canvas'] = {
  label: 'Lienzo',
  viewCanvas: 'Ver lienzo',
  open: 'Abrir',
  shareUnavailable: 'No se puede compartir',
}
