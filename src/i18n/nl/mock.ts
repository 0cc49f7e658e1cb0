import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'Gesimuleerde sms (mock): er is geen echt bericht verstuurd. Gebruik code {{code}}',
  loginSimulated: 'Gesimuleerde login',
  signupSimulated: 'Gesimuleerde registratie',
  contactsSyncSimulated: 'Gesimuleerde synchronisatie: je contacten zijn niet geüpload',
}
