import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: '模拟短信（mock）：并未发送真实短信。请使用验证码 {{code}}',
  loginSimulated: '模拟登录',
  signupSimulated: '模拟注册',
  contactsSyncSimulated: '模拟同步：通讯录并未真正上传',
}
