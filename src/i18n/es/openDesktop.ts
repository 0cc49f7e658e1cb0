import type {Texts} from '../texts'
import {websiteAddress} from '../websiteAddress'

export const openDesktop: Texts['openDesktop'] = {
  title: 'Ábrelo en el ordenador',
  subtitle: 'Por ahora, las herramientas para socios solo están disponibles en el ordenador',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: 'Abrir las herramientas para socios en el ordenador',
}
