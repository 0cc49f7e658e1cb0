import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: '搜索感兴趣的内容',
  suggestionsHeader: '搜索建议',
  placeholderPrefix: '试试 ',
  maintenancePlaceholder: '搜索很快恢复',
  recents: '最近搜索',
  recentlyViewed: '最近浏览',
  showMoreHistory: '展开更多记录',
  showLessHistory: '收起',
  clear: '清除',
}
