import type {Texts} from '../texts'
import {websiteAddress} from '../websiteAddress'

export const openDesktop: Texts['openDesktop'] = {
  title: 'Am Computer öffnen',
  subtitle: 'Partner-Tools gibt es derzeit nur am Computer',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: 'Partner-Tools am Computer öffnen',
}
