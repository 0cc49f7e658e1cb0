import type {Texts} from '../texts'

export const a11y: Texts['a11y'] = {
  close: '閉じる',
  more: 'その他',
  menu: 'メニュー',
  backToTop: 'トップに戻る',
  minimum: '最小',
  maximum: '最大',
  showPassword: 'パスワードを表示',
  hidePassword: 'パスワードを隠す',
  month: '月',
  day: '日',
  year: '年',
  next: '次へ',
  previous: '前へ',
  moveEarlier: '前へ移動',
  moveLater: '後ろへ移動',
  noteStyles: {
    h1: '見出し1',
    h2: '見出し2',
    bold: '太字',
    italic: '斜体',
    unorderedList: '箇条書き',
    underline: '下線',
  },
}
