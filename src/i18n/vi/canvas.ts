import type {Texts} from '../texts'

export const canvas: Texts['canvas'] = {
  label: 'Canvas',
  viewCanvas: 'Xem canvas',
  open: 'Mở',
  shareUnavailable: 'Không thể chia sẻ',
}
