import type {Texts} from '../texts'

export const auth: Texts['auth'] = {
  loginFailed: 'E-mail ou senha incorretos. Tente novamente.',
  accountSuspended: 'Sua conta foi suspensa por violar nossos Termos de Serviço.',
  unableToSignIn: 'Não é possível entrar agora. Tente novamente.',
  unableToSignInSession: 'Não foi possível entrar na sua conta. Tente novamente.',
  sessionExpired: 'Sessão expirada. Entre novamente.',
}
