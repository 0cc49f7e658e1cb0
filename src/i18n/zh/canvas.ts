import type {Texts} from '../texts'

export const canvas: Texts['canvas'] = {
  label: '画布',
  viewCanvas: '查看画布',
  open: '打开',
  shareUnavailable: '暂时无法分享画布',
}
