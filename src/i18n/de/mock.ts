import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'Code {{code}} (mock): Es wurde keine echte SMS gesendet',
  loginSimulated: 'Simulierte Anmeldung',
  signupSimulated: 'Simulierte Registrierung',
  contactsSyncSimulated: 'Simulierter Abgleich: Deine Kontakte wurden nicht hochgeladen',
}
