import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: '무엇을 찾고 계신가요?',
  suggestionsHeader: '추천 검색어',
  placeholderPrefix: '검색 예: ',
  maintenancePlaceholder: '검색이 곧 다시 열립니다',
  recents: '최근 검색',
  recentlyViewed: '최근 본 항목',
  showMoreHistory: '기록 더 보기',
  showLessHistory: '접기',
  clear: '지우기',
}
