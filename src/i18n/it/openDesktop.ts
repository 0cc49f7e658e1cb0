import type {Texts} from '../texts'
import {websiteAddress} from '../websiteAddress'

export const openDesktop: Texts['openDesktop'] = {
  title: 'Apri sul computer',
  subtitle: 'Per ora gli strumenti per i partner sono disponibili solo da computer',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: 'Apri gli strumenti per i partner sul computer',
}
