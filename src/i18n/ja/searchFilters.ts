import type {Texts} from '../texts'

export const searchFilters: Texts['searchFilters'] = {
  sourceOption: 'ソース',
  source: {
    allTavik: 'Tavik全体',
    myTavik: '自分のTavik',
    following: 'フォロー中',
  },
  elementType: {
    images: '画像',
    videos: '動画',
    urls: 'URL',
    notes: 'メモ',
  },
  profileSort: {
    relevance: '関連度順',
    newest: '新しい順',
    oldest: '古い順',
    mostPopular: '人気順',
  },
  exploreSort: {
    relevant: '関連度順',
    latest: '新しい順',
    oldest: '古い順',
    popular: '人気順',
    random: 'ランダム',
  },
}
