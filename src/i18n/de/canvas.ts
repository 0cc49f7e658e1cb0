import type {Texts} from '../texts'

export const canvas: Texts['canvas'] = {
  label: 'Canvas',
  viewCanvas: 'Canvas ansehen',
  open: 'Öffnen',
  shareUnavailable: 'Teilen nicht möglich',
}
