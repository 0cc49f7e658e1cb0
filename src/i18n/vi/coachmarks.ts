import type {Texts} from '../texts'

export const coachmarks: Texts['coachmarks'] = {
  holdToSave: 'Nhấn giữ để lưu',
  swipeUpForSimilar: 'Vuốt lên để xem các phần tử tương tự',
}
