import type {Texts} from '../texts'

export const canvas: Texts['canvas'] = {
  label: 'キャンバス',
  viewCanvas: 'キャンバスを見る',
  open: '開く',
  shareUnavailable: '共有できません',
}
