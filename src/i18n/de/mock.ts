import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent:
    'Simulierte SMS (mock): Es wurde keine echte Nachricht gesendet. Verwende den Code {{code}}',
  loginSimulated: 'Simulierte Anmeldung',
  signupSimulated: 'Simulierte Registrierung',
  contactsSyncSimulated: 'Simulierter Abgleich: Deine Kontakte wurden nicht hochgeladen',
}
