import type {Texts} from '../texts'

export const a11y: Texts['a11y'] = {
  close: '关闭',
  more: '更多',
  menu: '菜单',
  backToTop: '返回顶部',
  minimum: '最小值',
  maximum: '最大值',
  showPassword: '显示密码',
  hidePassword: '隐藏密码',
  month: '月',
  day: '日',
  year: '年',
  next: '下一个',
  previous: '上一个',
  moveEarlier: '前移',
  moveLater: '后移',
  noteStyles: {
    h1: '一级标题',
    h2: '二级标题',
    bold: '粗体',
    italic: '斜体',
    unorderedList: '项目符号列表',
    underline: '下划线',
  },
}
