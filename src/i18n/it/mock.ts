import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent:
    'SMS simulato (mock): non è stato inviato nessun messaggio reale. Usa il codice {{code}}',
  loginSimulated: 'Accesso simulato',
  signupSimulated: 'Registrazione simulata',
  contactsSyncSimulated: 'Sincronizzazione simulata: i contatti non sono stati caricati',
}
