import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'SMSのシミュレーション（mock）：実際のメッセージは送信されていません。コード：{{code}}',
  loginSimulated: 'ログインのシミュレーション',
  signupSimulated: '登録のシミュレーション',
  contactsSyncSimulated: '同期のシミュレーション：連絡先は実際にはアップロードされていません',
}
