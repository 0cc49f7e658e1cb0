import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: '쇼핑 페이지를 불러오지 못했습니다',
  loadFailedSubtitle: '연결을 확인하고 다시 시도해 주세요.',
}
