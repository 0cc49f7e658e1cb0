import type {Texts} from '../texts'

export const canvas: Texts['canvas'] = {
  label: 'Tela',
  viewCanvas: 'Vedi tela',
  open: 'Apri',
  shareUnavailable: 'Impossibile condividere',
}
