import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'Codice {{code}} (mock): non è stato inviato nessun SMS reale',
  loginSimulated: 'Accesso simulato',
  signupSimulated: 'Registrazione simulata',
  contactsSyncSimulated: 'Sincronizzazione simulata: i contatti non sono stati caricati',
}
