import type {Texts} from '../texts'

export const searchFilters: Texts['searchFilters'] = {
  sourceOption: '출처',
  source: {
    allTavik: 'Tavik 전체',
    myTavik: '내 Tavik',
    following: '팔로잉',
  },
  elementType: {
    images: '이미지',
    videos: '동영상',
    urls: 'URL',
    notes: '메모',
  },
  profileSort: {
    relevance: '관련성순',
    newest: '최신순',
    oldest: '오래된순',
    mostPopular: '인기순',
  },
  exploreSort: {
    relevant: '관련성순',
    latest: '최신순',
    oldest: '오래된순',
    popular: '인기순',
    random: '무작위',
  },
}
