import type {Texts} from '../texts'

export const auth: Texts['auth'] = {
  loginFailed: 'E-mail ou mot de passe incorrect. Veuillez réessayer.',
  accountSuspended: 'Votre compte a été suspendu pour non-respect de nos Conditions d’utilisation.',
  unableToSignIn: 'Connexion impossible pour le moment. Veuillez réessayer.',
  unableToSignInSession: 'Impossible de vous connecter. Veuillez réessayer.',
  sessionExpired: 'Session expirée. Reconnectez-vous.',
}
