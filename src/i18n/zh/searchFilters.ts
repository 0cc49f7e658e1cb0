import type {Texts} from '../texts'

export const searchFilters: Texts['searchFilters'] = {
  sourceOption: '来源选项',
  source: {
    allTavik: 'Tavik 全站',
    myTavik: '我的 Tavik',
    following: '关注',
  },
  elementType: {
    images: '图片',
    videos: '视频',
    urls: '链接',
    notes: '笔记',
  },
  profileSort: {
    relevance: '相关度',
    newest: '最新',
    oldest: '最早',
    mostPopular: '最热门',
  },
  exploreSort: {
    relevant: '相关',
    latest: '最新',
    oldest: '最早',
    popular: '热门',
    random: '随机',
  },
}
