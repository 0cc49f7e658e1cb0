import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'Code {{code}} (mock): er is geen echte sms verstuurd',
  loginSimulated: 'Login nagebootst',
  signupSimulated: 'Aanmelding nagebootst',
  contactsSyncSimulated: 'Gesimuleerde synchronisatie: je contacten zijn niet geüpload',
}
