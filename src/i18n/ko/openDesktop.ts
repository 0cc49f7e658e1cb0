import type {Texts} from '../texts'
import {websiteAddress} from '../websiteAddress'

export const openDesktop: Texts['openDesktop'] = {
  title: 'PC에서 열어 주세요',
  subtitle: '파트너 도구는 현재 PC에서만 지원됩니다',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: 'PC에서 파트너 도구 열기',
}
