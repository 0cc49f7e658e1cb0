import type {Texts} from '../texts'

export const auth: Texts['auth'] = {
  loginFailed: 'メールアドレスまたはパスワードが正しくありません。もう一度お試しください。',
  accountSuspended: '利用規約違反のため、アカウントは停止されています。',
  unableToSignIn: '現在ログインできません。しばらくしてからもう一度お試しください。',
  unableToSignInSession: 'ログインできませんでした。もう一度お試しください。',
  sessionExpired: '再ログインが必要です',
}
