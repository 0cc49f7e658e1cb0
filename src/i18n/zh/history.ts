import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '{{count}} 个元素',
  count_other: '{{count}} 个元素',
  viewEmpty: '还没有浏览记录',
  downloadEmpty: '还没有下载记录',
}
