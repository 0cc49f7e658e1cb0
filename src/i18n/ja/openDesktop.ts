import type {Texts} from '../texts'
import {websiteAddress} from '../websiteAddress'

export const openDesktop: Texts['openDesktop'] = {
  title: 'パソコンで開いてください',
  subtitle: 'パートナーツールは現在パソコンでのみご利用いただけます',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: 'パートナーツールをパソコンで開く',
}
