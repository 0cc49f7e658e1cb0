import type {Texts} from '../texts'

export const auth: Texts['auth'] = {
  loginFailed: 'E-Mail oder Passwort ist falsch. Bitte versuche es erneut.',
  accountSuspended: 'Dein Konto wurde gesperrt: Verstoß gegen unsere Nutzungsbedingungen.',
  unableToSignIn: 'Die Anmeldung ist gerade nicht möglich. Bitte versuche es erneut.',
  unableToSignInSession: 'Du konntest nicht angemeldet werden. Bitte versuche es erneut.',
  sessionExpired: 'Sitzung abgelaufen. Bitte melde dich erneut an.',
}
