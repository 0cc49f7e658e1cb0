import type {Texts} from '../texts'
import {websiteAddress} from '../websiteAddress'

export const openDesktop: Texts['openDesktop'] = {
  title: 'Abra no computador',
  subtitle: 'As ferramentas para parceiros só funcionam no computador',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: 'Abrir ferramentas para parceiros no computador',
}
