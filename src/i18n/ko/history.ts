import type {Texts} from '../texts'

export const history: Texts['history'] = {
  count_one: '요소 {{count}}개',
  count_other: '요소 {{count}}개',
  viewEmpty: '아직 본 항목이 없습니다',
  downloadEmpty: '아직 다운로드한 항목이 없습니다',
}
