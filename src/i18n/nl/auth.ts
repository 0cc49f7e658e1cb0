import type {Texts} from '../texts'

export const auth: Texts['auth'] = {
  loginFailed: 'Onjuist e-mailadres of wachtwoord. Probeer het opnieuw.',
  accountSuspended: 'Je account is opgeschort omdat je onze Servicevoorwaarden hebt geschonden.',
  unableToSignIn: 'Inloggen lukt nu niet. Probeer het opnieuw.',
  unableToSignInSession: 'We konden je niet inloggen. Probeer het opnieuw.',
  sessionExpired: 'Sessie verlopen. Log opnieuw in.',
}
