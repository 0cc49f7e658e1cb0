import type {Texts} from '../texts'

export const canvas: Texts['canvas'] = {
  label: 'Canvas',
  viewCanvas: 'Canvas bekijken',
  open: 'Openen',
  shareUnavailable: 'Delen is niet mogelijk',
}
