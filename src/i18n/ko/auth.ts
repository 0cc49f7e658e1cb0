import type {Texts} from '../texts'

export const auth: Texts['auth'] = {
  loginFailed: '이메일 또는 비밀번호가 올바르지 않습니다. 다시 시도해 주세요.',
  accountSuspended: '서비스 약관 위반으로 계정이 정지되었습니다.',
  unableToSignIn: '지금은 로그인할 수 없습니다. 잠시 후 다시 시도해 주세요.',
  unableToSignInSession: '로그인하지 못했습니다. 다시 시도해 주세요.',
  sessionExpired: '다시 로그인해 주세요',
}
