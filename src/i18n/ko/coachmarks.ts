import type {Texts} from '../texts'

export const coachmarks: Texts['coachmarks'] = {
  holdToSave: '길게 눌러 저장',
  swipeUpForSimilar: '위로 밀어 비슷한 요소 보기',
}
