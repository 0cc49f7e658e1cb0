import type {Texts} from '../texts'

export const auth: Texts['auth'] = {
  loginFailed: 'Email hoặc mật khẩu không đúng. Vui lòng thử lại.',
  accountSuspended: 'Tài khoản của bạn đã bị đình chỉ vì vi phạm Điều khoản dịch vụ.',
  unableToSignIn: 'Hiện không thể đăng nhập. Vui lòng thử lại sau.',
  unableToSignInSession: 'Đăng nhập không thành công. Vui lòng thử lại.',
  sessionExpired: 'Vui lòng đăng nhập lại',
}
