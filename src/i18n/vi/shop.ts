import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: 'Không thể tải cửa hàng',
  loadFailedSubtitle: 'Hãy kiểm tra kết nối rồi thử lại.',
}
