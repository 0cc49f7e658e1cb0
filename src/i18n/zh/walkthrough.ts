import type {Texts} from '../texts'

export const walkthrough: Texts['walkthrough'] = {
  holdToLike: '长按你喜欢的内容',
  keepHolding: '继续按住',
  saved: '已收藏',
  chooseMore: '再选一个',
  enterTavik: '进入 Tavik',
}
