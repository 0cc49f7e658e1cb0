import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'SMS mô phỏng (mock): không có tin nhắn thật nào được gửi. Hãy dùng mã {{code}}',
  loginSimulated: 'Đăng nhập mô phỏng',
  signupSimulated: 'Đăng ký mô phỏng',
  contactsSyncSimulated: 'Đồng bộ mô phỏng: danh bạ của bạn không được tải lên',
}
