import type {Texts} from '../texts'

export const coachmarks: Texts['coachmarks'] = {
  holdToSave: '长按收藏',
  swipeUpForSimilar: '上滑查看相似元素',
}
