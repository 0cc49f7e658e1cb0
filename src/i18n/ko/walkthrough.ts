import type {Texts} from '../texts'

export const walkthrough: Texts['walkthrough'] = {
  holdToLike: '마음에 드는 것을 길게 누르세요',
  keepHolding: '계속 누르고 계세요',
  saved: '저장됨',
  chooseMore: '하나 더 선택하세요',
  enterTavik: 'Tavik 시작하기',
}
