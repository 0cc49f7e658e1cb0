import type {Texts} from '../texts'

export const auth: Texts['auth'] = {
  loginFailed: 'Email o password errata. Riprova.',
  accountSuspended: 'Il tuo account è stato sospeso per violazione dei nostri Termini di servizio.',
  unableToSignIn: 'Al momento non è possibile accedere. Riprova.',
  unableToSignInSession: 'Accesso non riuscito. Riprova.',
  sessionExpired: 'Sessione scaduta. Accedi di nuovo.',
}
