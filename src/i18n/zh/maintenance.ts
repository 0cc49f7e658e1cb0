import type {Texts} from '../texts'

export const maintenance: Texts['maintenance'] = {
  title: '休息片刻。',
  subtitle: 'Tavik 正在维护，很快就回来',
  openInstagramA11y: '在 Instagram 上打开 TAVIK',
  openXA11y: '在 X 上打开 TAVIK',
}
