import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: '商店加载失败',
  loadFailedSubtitle: '请检查网络连接后重试。',
}
