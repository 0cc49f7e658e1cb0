import type {Texts} from '../texts'

export const coachmarks: Texts['coachmarks'] = {
  holdToSave: '長押しで保存',
  swipeUpForSimilar: '上にスワイプして似たエレメントを見る',
}
