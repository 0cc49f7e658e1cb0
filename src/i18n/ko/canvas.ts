import type {Texts} from '../texts'

export const canvas: Texts['canvas'] = {
  label: '캔버스',
  viewCanvas: '캔버스 보기',
  open: '열기',
  shareUnavailable: '공유할 수 없습니다',
}
