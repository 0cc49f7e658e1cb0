import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: '验证码 {{code}}（mock）：模拟短信，并未真实发送',
  loginSimulated: '模拟登录',
  signupSimulated: '模拟注册',
  contactsSyncSimulated: '模拟同步，未上传通讯录',
}
