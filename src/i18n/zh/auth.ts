import type {Texts} from '../texts'

export const auth: Texts['auth'] = {
  loginFailed: '邮箱或密码错误，请重试。',
  accountSuspended: '你的账号因违反服务条款已被停用。',
  unableToSignIn: '暂时无法登录，请稍后重试。',
  unableToSignInSession: '登录失败，请重试。',
  sessionExpired: '登录已过期，请重新登录。',
}
