import type {Texts} from '../texts'
import {websiteAddress} from '../websiteAddress'

export const openDesktop: Texts['openDesktop'] = {
  title: 'Ábrelo en el ordenador',
  subtitle: 'Las herramientas para socios solo funcionan en el ordenador',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: 'Abrir las herramientas para socios en el ordenador',
}
