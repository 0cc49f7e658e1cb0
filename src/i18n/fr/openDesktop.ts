import type {Texts} from '../texts'
import {websiteAddress} from '../websiteAddress'

export const openDesktop: Texts['openDesktop'] = {
  title: 'À ouvrir sur ordinateur',
  subtitle: 'Les outils partenaires ne fonctionnent que sur ordinateur',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: 'Ouvrir les outils partenaires sur ordinateur',
}
