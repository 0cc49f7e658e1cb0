import type {Texts} from '../texts'

export const searchFilters: Texts['searchFilters'] = {
  sourceOption: 'Nguồn',
  source: {
    allTavik: 'Toàn bộ Tavik',
    myTavik: 'Tavik của tôi',
    following: 'Đang theo dõi',
  },
  elementType: {
    images: 'Hình ảnh',
    videos: 'Video',
    urls: 'URL',
    notes: 'Ghi chú',
  },
  profileSort: {
    relevance: 'Mức độ liên quan',
    newest: 'Mới nhất',
    oldest: 'Cũ nhất',
    mostPopular: 'Phổ biến nhất',
  },
  exploreSort: {
    relevant: 'Liên quan',
    latest: 'Mới nhất',
    oldest: 'Cũ nhất',
    popular: 'Phổ biến',
    random: 'Ngẫu nhiên',
  },
}
