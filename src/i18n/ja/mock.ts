import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'SMSのシミュレーション（mock）：実際のメッセージは送信されていません。コード：{{code}}',
  loginSimulated: '模擬ログイン',
  signupSimulated: '模擬登録',
  contactsSyncSimulated: '模擬同期：連絡先は実際にはアップロードされていません',
}
