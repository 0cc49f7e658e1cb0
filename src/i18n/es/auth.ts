import type {Texts} from '../texts'

export const auth: Texts['auth'] = {
  loginFailed: 'Correo o contraseña incorrectos. Inténtalo de nuevo.',
  accountSuspended: 'Tu cuenta se ha suspendido por infringir nuestros Términos del servicio.',
  unableToSignIn: 'Ahora mismo no se puede iniciar sesión. Inténtalo de nuevo.',
  unableToSignInSession: 'No se ha podido iniciar tu sesión. Inténtalo de nuevo.',
  sessionExpired: 'Sesión caducada. Vuelve a iniciar sesión.',
}
