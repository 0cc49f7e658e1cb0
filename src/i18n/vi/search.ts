import type {Texts} from '../texts'

export const search: Texts['search'] = {
  landingPlaceholder: 'Bạn muốn tìm gì?',
  suggestionsHeader: 'Gợi ý',
  placeholderPrefix: 'Thử ',
  maintenancePlaceholder: 'Tìm kiếm sẽ sớm trở lại',
  recents: 'Gần đây',
  recentlyViewed: 'Đã xem gần đây',
  showMoreHistory: 'Xem thêm lịch sử',
  showLessHistory: 'Thu gọn',
  clear: 'Xóa',
}
