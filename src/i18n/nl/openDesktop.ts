import type {Texts} from '../texts'
import {websiteAddress} from '../websiteAddress'

export const openDesktop: Texts['openDesktop'] = {
  title: 'Open op de computer',
  subtitle: 'Partnertools werken op dit moment alleen op de computer',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: 'Partnertools openen op de computer',
}
