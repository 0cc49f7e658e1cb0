import type {Texts} from '../texts'
import {websiteAddress} from '../websiteAddress'

export const openDesktop: Texts['openDesktop'] = {
  title: '请在电脑上打开',
  subtitle: '合作伙伴工具目前仅支持电脑端',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: '在电脑上打开合作伙伴工具',
}
