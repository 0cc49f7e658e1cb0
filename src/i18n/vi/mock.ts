import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'Mã {{code}} (mock): SMS mô phỏng, không có tin nhắn thật nào được gửi',
  loginSimulated: 'Đăng nhập mô phỏng',
  signupSimulated: 'Đăng ký mô phỏng',
  contactsSyncSimulated: 'Đồng bộ mô phỏng: danh bạ của bạn không được tải lên',
}
