import type {Texts} from '../texts'

export const auth: Texts['auth'] = {
  loginFailed: 'E-Mail oder Passwort ist falsch. Bitte versuche es erneut.',
  accountSuspended:
    'Dein Konto wurde wegen eines Verstoßes gegen unsere Nutzungsbedingungen gesperrt.',
  unableToSignIn: 'Die Anmeldung ist gerade nicht möglich. Bitte versuche es erneut.',
  unableToSignInSession: 'Anmeldung fehlgeschlagen. Bitte versuche es erneut.',
  sessionExpired: 'Sitzung abgelaufen. Melde dich neu an.',
}
