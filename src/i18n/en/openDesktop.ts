import {websiteAddress} from '../websiteAddress'

export const openDesktop = {
  title: 'Open on desktop',
  subtitle: 'Partner tools are currently supported on desktop only',
  linkLabel: `${websiteAddress}/partner ↗`,
  openPartnerToolsA11y: 'Open partner tools on desktop',
}
