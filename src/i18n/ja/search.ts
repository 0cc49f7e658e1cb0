import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: '気になるものを検索',
  suggestionsHeader: '候補',
  placeholderPrefix: '検索例：',
  maintenancePlaceholder: '検索はまもなく再開します',
  recents: '最近の検索',
  recentlyViewed: '最近見たもの',
  showMoreHistory: '履歴をもっと見る',
  showLessHistory: '折りたたむ',
  clear: 'クリア',
}
