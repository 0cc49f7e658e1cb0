import type {Texts} from '../texts'

export const shop: Texts['shop'] = {
  tabSpotlight: 'Spotlight',
  loadFailedTitle: 'ショップを読み込めませんでした',
  loadFailedSubtitle: '接続を確認して、もう一度お試しください。',
}
