import type {Texts} from '../texts'
import {websiteAddress} from '../websiteAddress'

export const openDesktop: Texts['openDesktop'] = {
  title: 'Mở trên máy tính',
  subtitle: 'Công cụ cho đối tác hiện chỉ hỗ trợ trên máy tính',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: 'Mở công cụ cho đối tác trên máy tính',
}
